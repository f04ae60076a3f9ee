import { useMemo } from 'react'
import { StyleSheet, View } from 'react-native'
import { Card } from '@/components/basic/Card'
import { Charts } from '@/components/chart/Charts'
import { EarningsLine } from '@/components/revenue/EarningsLine'
import { Text } from '@/components/text/Text'
import { useConvert } from '@/hooks/useConvert'
import type { SevenDayProfit } from '@/services/endpoints/profit.records'
import { Colors } from '@/theme'
import { getSevenDaysOption } from './sevenDays'

/** What a station earned in the last seven days. */
export function WeekCard({ periodProfit, periodElectricity, stationPowerProfitTimeList }: SevenDayProfit) {
  const { cnyConvert, generateConvert } = useConvert()
  const [amount, unit] = cnyConvert(periodProfit)
  const chart = useMemo(() => getSevenDaysOption(stationPowerProfitTimeList), [stationPowerProfitTimeList])
  return (
    <Card titleMask title="近7天收益">
      <EarningsLine
        sign={periodProfit ? '¥ ' : ''}
        amount={amount}
        unit={unit}
        energy={`发电量: ${generateConvert(periodElectricity).join(' ')}`}
      />
      <View style={styles.caption}>
        <Text style={styles.text}>近7天收益分布</Text>
        <Text style={styles.text}>{`单位：${chart.unit}`}</Text>
      </View>
      <Charts options={chart.option} height={250} />
    </Card>
  )
}

const styles = StyleSheet.create({
  caption: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 24 },
  text: { fontSize: 12, lineHeight: 18, color: Colors.txtLight },
})
