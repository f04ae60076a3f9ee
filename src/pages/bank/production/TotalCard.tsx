import { StyleSheet, View } from 'react-native'
import { Card } from '@/components/basic/Card'
import { TotalStat } from '@/components/revenue/TotalStat'
import { UseSelfCharts } from '@/components/revenue/UseSelfCharts'
import { Text } from '@/components/text/Text'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import { useConvert } from '@/hooks/useConvert'
import type { StationProfitSummary } from '@/services/endpoints/profit.records'
import { Colors } from '@/theme'
import type { Figure } from '@/utils/convert'
import { useWorkspace } from '@/workspace/useWorkspace'

/** All that a station has earned, and how that came about. */
export function TotalCard({ totalReturnInfo, profitDetail }: StationProfitSummary) {
  const { words } = useWorkspace()
  const { cnyConvert, generateConvert } = useConvert()
  const detail = profitDetail ?? {}
  const profit = totalReturnInfo?.profit
  return (
    <Card titleMask title="总收益" titleDesc="(截至昨日)">
      <View style={styles.total}>
        <View style={styles.gauge}>
          <UseSelfCharts size="large" rate={detail.selfUseRate} />
          <Text style={styles.name}>{words.selfUseRate}</Text>
        </View>
        <View style={styles.lines}>
          <Line label={`总收益：${profit ? '¥ ' : ''}`} figure={cnyConvert(profit)} />
          <Line label="总发电：" figure={generateConvert(detail.totalE)} />
        </View>
      </View>
      <TotalStat detail={detail} />
    </Card>
  )
}

const Line = ({ label, figure: [value, unit] }: { label: string; figure: Figure }) => (
  <Text style={styles.line}>
    {label}
    <TextNumberToast style={styles.figure}>{value}</TextNumberToast> {unit}
  </Text>
)

const styles = StyleSheet.create({
  total: { flexDirection: 'row', alignItems: 'center', gap: 20, marginBottom: 16 },
  gauge: { alignItems: 'center' },
  name: { marginTop: 4, fontSize: 12, lineHeight: 16, color: Colors.txtLight },
  lines: { flex: 1, gap: 8 },
  line: { fontSize: 12, lineHeight: 24, color: Colors.txtLight },
  figure: { fontSize: 20, lineHeight: 24, color: Colors.txtDark },
})
