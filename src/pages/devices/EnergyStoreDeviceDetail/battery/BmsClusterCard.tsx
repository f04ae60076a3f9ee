/*
 * Shows a cluster as a card of its own: name and status in the title, the evenness of its cells in
 * two panels, then its figures and packs through ClusterBody. The same `detail` feeds all three,
 * and pack charges are asked for with two decimals.
 */
import { StyleSheet, View } from 'react-native'
import { Card } from '@/components/basic/Card'
import { ConsistencyPanels } from '@/components/storage/ConsistencyPanels'
import { Text } from '@/components/text/Text'
import type { BatteryCluster } from '@/services/endpoints/storage.records'
import { Colors } from '@/theme/index'
import { figure } from '../figure'
import { BatteryTitle } from './BatteryTitle'
import { ClusterBody } from './ClusterBody'

/** A cluster that hangs directly below a battery system. */
export const BmsClusterCard = ({ detail }: { detail: BatteryCluster }) => (
  <Card
    titleWrapStyle={styles.title}
    title={
      <BatteryTitle status={detail.deviceStatus}>
        <Text numberOfLines={1} style={styles.name}>
          {detail.name}
        </Text>
      </BatteryTitle>
    }
  >
    <CellConsistencyView detail={detail} />
    <View style={styles.body}>
      <ClusterBody detail={detail} socDecimals={2} />
    </View>
  </Card>
)

const BatteryStatus = { NORMAL: '正常', ATTENTION: '需关注' }

/**
 * Derives the wording from the flag in one place, so the two cannot disagree within a panel.
 */
const verdictOf = (isGood: boolean) => ({ isGood, verdict: isGood ? BatteryStatus.NORMAL : BatteryStatus.ATTENTION })

/**
 * `Boolean` turns an absent or null flag into false, so a cluster that reports no consistency
 * reads 需关注. The voltage spread is scaled by 1000, 0.015 becoming 15, and the temperature spread
 * is left as it comes.
 */
const CellConsistencyView = ({ detail }: { detail: BatteryCluster }) => (
  <ConsistencyPanels
    voltage={{
      ...verdictOf(Boolean(detail.ucellConsistency)),
      spread: figure(detail.ucellDiff?.value, { times: 1000 }),
    }}
    temperature={{ ...verdictOf(Boolean(detail.tinCellConsistency)), spread: figure(detail.tinCellDiff?.value) }}
  />
)

const styles = StyleSheet.create({
  title: { marginBottom: 16 },
  name: { flexShrink: 1, fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.txtDark },
  body: { marginTop: 16 },
})
