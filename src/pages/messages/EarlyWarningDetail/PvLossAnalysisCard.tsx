import { StyleSheet, View } from 'react-native'
import { Card } from '@/components/basic/Card'
import { Text } from '@/components/text/Text'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import type { EarlyWarningRecord } from '@/services/endpoints/messages.records'
import { Colors } from '@/theme'
import { fixed } from '@/utils/convert'
import { entriesOf } from '@/utils/entriesOf'

/** What the station lost, by reason. */
export function PvLossAnalysisCard({ detail }: { detail?: EarlyWarningRecord }) {
  return (
    <Card title="光伏侧损失电量分析" titleMask style={styles.card}>
      <View style={styles.losses}>
        {entriesOf(detail?.energyLostList).map(({ typeDescription, lossValue }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the platform may tell a reason twice
          <View key={index} style={styles.loss}>
            <Text style={styles.reason}>{`${typeDescription ?? ''}(损失电量合计)：`}</Text>
            <View style={styles.figureRow}>
              {/* The platform tells a loss of nothing as null. */}
              <TextNumberToast style={styles.figure}>{fixed(lossValue === null ? 0 : lossValue)}</TextNumberToast>
              <Text style={styles.unit}>kWh</Text>
            </View>
          </View>
        ))}
      </View>
    </Card>
  )
}

const styles = StyleSheet.create({
  // Part of a white page.
  card: { marginBottom: 0, boxShadow: 'none' },
  losses: { gap: 16 },
  loss: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
  reason: { fontSize: 14, lineHeight: 20, color: Colors.txtLight },
  figureRow: { flexDirection: 'row', alignItems: 'baseline' },
  figure: { fontSize: 20, lineHeight: 24, color: Colors.txtDark },
  unit: { marginLeft: 4, fontSize: 17, color: Colors.txtLight },
})
