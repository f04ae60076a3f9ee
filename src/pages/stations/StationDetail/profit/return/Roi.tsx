import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { CostModal } from '@/components/bill/CostModal'
import { useCosts } from '@/components/bill/useCosts'
import { HelpModal } from '@/components/dialog/HelpModal'
import { Text } from '@/components/text/Text'
import { TextNumber } from '@/components/text/TextNumber'
import { useStationPermission } from '@/hooks/useStationPermission'
import type { InvestRewardsSummary } from '@/services/endpoints/profit.records'
import { Colors } from '@/theme'
import { unitConvertIncome } from '@/utils/convert'
import { figureStyles } from '../figureStyles'
import { costLines, hasCosts, type Obstacle, obstacleOf } from './payback'
import { RoiProgress } from './RoiProgress'
import { TotalRoi } from './TotalRoi'

interface Props {
  stationId: string
  /** Missing until it has come. */
  roiData?: InvestRewardsSummary
  /** Asks for the return again, once new costs are saved or may be. */
  fetchRoi: (areSaved: boolean) => Promise<unknown>
}

/** The middle part of a notice is highlighted. */
const notices: Record<Obstacle, readonly string[]> = {
  construction: ['项目建设调试中，暂时无法计算'],
  noCosts: ['请先设置', '成本金额', '，设置后展示回本进度'],
  unclear: ['数据异常，暂时无法计算'],
}

const write = (amount: unknown) => {
  const { value, unit } = unitConvertIncome(amount)
  return `${value}${unit}`
}

/** How far a station has paid for itself, and its costs. */
export function Roi({ stationId, roiData, fetchRoi }: Props) {
  const mayEdit = useStationPermission()('Station_Tab_Income_CostSetting')
  const { totalProfit, totalProfitPV, totalProfitSS, totalCost, costItems, investRewardsRate } = roiData ?? {}
  const obstacle = roiData && obstacleOf(roiData)
  const { load, save } = useCosts(stationId, fetchRoi)
  return (
    <>
      {obstacle ? <Notice texts={notices[obstacle]} /> : <TotalRoi roiData={roiData} />}
      <RoiProgress
        investRewardsRate={investRewardsRate}
        hasTotalCost={roiData !== undefined && hasCosts(roiData)}
        hideIndicator={obstacle !== undefined}
      />
      <View style={styles.amounts}>
        <Amount
          label="总收益"
          help={`数据截止至昨日：\n光伏总收益：${write(totalProfitPV)}\n储能总收益：${write(totalProfitSS)}`}
          amount={totalProfit}
        />
        <Amount label="总成本" help={costLines(costItems, write)} amount={totalCost}>
          {roiData && mayEdit && <CostModal initValues={load} onFinish={save} />}
        </Amount>
      </View>
    </>
  )
}

const Notice = ({ texts: [before, highlighted, after] }: { texts: readonly string[] }) => (
  <Text style={styles.notice}>
    {before}
    <Text style={styles.highlighted}>{highlighted}</Text>
    {after}
  </Text>
)

interface AmountProps {
  label: string
  help: string
  /** 元 */
  amount?: number | null
  children?: ReactNode
}

function Amount({ label, help, amount, children }: AmountProps) {
  const { value, unit } = unitConvertIncome(amount)
  return (
    <View style={styles.amount}>
      <Text style={styles.label}>{label}</Text>
      <HelpModal help={help} />
      <Text style={styles.figure}>
        <TextNumber style={figureStyles.value}>{value}</TextNumber> {unit}
      </Text>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  notice: { marginBottom: 16, fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  highlighted: { color: '#2282F0' },
  amounts: { gap: 16, padding: 16, borderRadius: 4, backgroundColor: '#FBFBFB' },
  amount: { flexDirection: 'row', alignItems: 'center' },
  label: { fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  figure: { flex: 1, textAlign: 'right', fontSize: 12, color: Colors.txtLight },
})
