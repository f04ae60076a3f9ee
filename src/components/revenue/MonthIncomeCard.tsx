import { StyleSheet } from 'react-native'
import { Card } from '@/components/basic/Card'
import { CardLink } from '@/components/basic/CardLink'
import { Text } from '@/components/text/Text'
import { useConvert } from '@/hooks/useConvert'
import type { SelfUseRatioPoint } from '@/services/endpoints/profit.records'
import { Colors } from '@/theme/index'
import { useWorkspace } from '@/workspace/useWorkspace'
import { EarningsLine } from './EarningsLine'
import { SelfUseTrendChart } from './SelfUseTrendChart'

interface Props {
  /** 元 */
  income?: number | null
  /** kWh */
  generate?: number | null
  selfUse?: readonly SelfUseRatioPoint[] | null
  /** Begins the earnings with "¥". */
  currencySign?: boolean
  /** Leads on to the revenue analysis. */
  onRevenuePress?: () => void
}

const none: readonly SelfUseRatioPoint[] = []

/** What a station has earned this month, and how its self-use rate went. */
export function MonthIncomeCard({ income, generate, selfUse, currencySign, onRevenuePress }: Props) {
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
      <EarningsLine
        sign={currencySign && income ? '¥ ' : ''}
        amount={amount}
        unit={unit}
        energy={`月发电：${generateConvert(generate).join(' ')}`}
      />
      <Text style={styles.trend}>{words.selfUseRate}趋势图</Text>
      <SelfUseTrendChart months={selfUse ?? none} />
    </Card>
  )
}

const styles = StyleSheet.create({
  trend: { marginTop: 24, marginBottom: 8, fontSize: 12, color: Colors.txtLight },
})
