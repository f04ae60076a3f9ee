import { StyleSheet, View } from 'react-native'
import { Card } from '@/components/basic/Card'
import { EarningsLine } from '@/components/revenue/EarningsLine'
import { TotalStat } from '@/components/revenue/TotalStat'
import { UseSelfCharts } from '@/components/revenue/UseSelfCharts'
import { Text } from '@/components/text/Text'
import { useConvert } from '@/hooks/useConvert'
import type { StationProfitSummary } from '@/services/endpoints/profit.records'
import { Colors } from '@/theme'
import { useWorkspace } from '@/workspace/useWorkspace'

/** All that a station has earned, and how that came about. */
export function TotalCard({ totalReturnInfo, profitDetail }: StationProfitSummary) {
  const { words } = useWorkspace()
  const { cnyConvert, generateConvert } = useConvert()
  const detail = profitDetail ?? {}
  const [amount, unit] = cnyConvert(totalReturnInfo?.profit)
  return (
    <Card titleMask title="总收益" titleDesc="(截至昨日)">
      <View style={styles.gauge}>
        <UseSelfCharts rate={detail.selfUseRate} />
        <Text style={styles.name}>{words.selfUseRate}</Text>
      </View>
      <EarningsLine amount={amount} unit={unit} energy={`总发电：${generateConvert(detail.totalE).join(' ')}`} />
      <View style={styles.formulas}>
        <TotalStat detail={detail} />
      </View>
    </Card>
  )
}

const styles = StyleSheet.create({
  // Beside the title.
  gauge: { position: 'absolute', top: -40, right: 0, alignItems: 'center' },
  name: { fontSize: 8, lineHeight: 12, color: Colors.blue },
  formulas: { marginTop: 16 },
})
