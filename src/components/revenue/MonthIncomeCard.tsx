import { StyleSheet, View } from 'react-native'
import { Card } from '@/components/basic/Card'
import { CardLink } from '@/components/basic/CardLink'
import { Text } from '@/components/text/Text'
import { TextNumber } from '@/components/text/TextNumber'
import { useConvert } from '@/hooks/useConvert'
import type { SelfUseRatioPoint } from '@/services/endpoints/profit.records'
import { Colors } from '@/theme/index'
import { useWorkspace } from '@/workspace/useWorkspace'
import { SelfUseTrendChart } from './SelfUseTrendChart'

interface Props {
  /** 元 */
  income?: number | null
  /** kWh */
  generate?: number | null
  selfUse?: readonly SelfUseRatioPoint[]
  /** Begins the earnings with "¥". */
  currencySign?: boolean
  /** Leads on to the revenue analysis. */
  onRevenuePress?: () => void
}

const none: readonly SelfUseRatioPoint[] = []

/** What a station has earned this month, and how its self-use rate went. */
export function MonthIncomeCard({ income, generate, selfUse = none, currencySign, onRevenuePress }: Props) {
  const { words } = useWorkspace()
  const { cnyConvert, generateConvert } = useConvert()
  const [amount, unit] = cnyConvert(income)
  return (
    <Card
      titleMask
      title="月收益"
      titleDesc="(截至昨日)"
      options={
        onRevenuePress && [<CardLink key="analysis" text="查看营收分析" color={Colors.blue} onPress={onRevenuePress} />]
      }
    >
      <View style={styles.figures}>
        <Text style={styles.text}>
          {currencySign && income ? '¥ ' : ''}
          <TextNumber style={styles.income}>{amount}</TextNumber> {unit}
        </Text>
        <Text style={styles.text}>月发电：{generateConvert(generate).join(' ')}</Text>
      </View>
      <Text style={[styles.text, styles.trend]}>{words.selfUseRate}趋势图</Text>
      <SelfUseTrendChart months={selfUse} />
    </Card>
  )
}

const styles = StyleSheet.create({
  figures: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 15 },
  text: { fontSize: 12, color: Colors.txtLight },
  income: { fontSize: 30, color: Colors.txtDark },
  trend: { marginTop: 24, marginBottom: 8 },
})
