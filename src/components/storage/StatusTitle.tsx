import { Image, StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import type { SystemStatusSummary } from '@/services/endpoints/monitoring.records'
import { Colors } from '@/theme'
import { STATION_STATISTIC_STATUS_MAP, StationStatusEnum } from '@/utils/codes/status'
import { entriesOf } from '@/utils/entriesOf'

const { NORMAL, RISK, FAILURE, INEFFICIENT, ABNORMAL } = StationStatusEnum

interface Props {
  title: string
  summary?: SystemStatusSummary
}

/** The title of a system's card, with a sign for each kind of trouble that the system has, or for none. */
export function StatusTitle({ title, summary }: Props) {
  return (
    <View style={styles.row}>
      <Text role="heading" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      {statusesIn(summary).map((status) => {
        const sign = STATION_STATISTIC_STATUS_MAP[status]
        return <Image key={status} source={sign?.icon} aria-label={sign?.label} fadeDuration={0} style={styles.sign} />
      })}
    </View>
  )
}

export function statusesIn({ abnormalStatusSummaries, abnormalCount, normalCount = 0 }: SystemStatusSummary = {}) {
  const found = entriesOf(abnormalStatusSummaries).map(({ status }) => Number(status))
  const troubles = [RISK, FAILURE, INEFFICIENT, ABNORMAL].filter((status) => found.includes(status))
  return abnormalCount === 0 && normalCount > 0 ? [...troubles, NORMAL] : troubles
}

const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1, marginRight: 4, fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.txtDark },
  sign: { width: 14, height: 14, marginLeft: 4 },
})
