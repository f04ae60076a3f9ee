import { type ReactNode, useState } from 'react'
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native'
import construction from '@/assets/img/apr-tool/construction.png'
import noCosts from '@/assets/img/apr-tool/no-costs.png'
import unclear from '@/assets/img/apr-tool/unclear.png'
import { FoldToggle } from '@/components/basic/FoldToggle'
import { CostModal, type CostSettings } from '@/components/bill/CostModal'
import { useCosts } from '@/components/bill/useCosts'
import { looks } from '@/components/revenue/roi/looks'
import { TotalBox } from '@/components/revenue/roi/TotalBox'
import { RankMark } from '@/components/station/RankMark'
import { StationRow } from '@/components/station/StationRow'
import { Text } from '@/components/text/Text'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import type { InvestRewardItem } from '@/services/endpoints/profit.records'
import { checkPermission } from '@/store/checkPermission'
import { Colors } from '@/theme'
import { MISSING, withDecimals } from '@/utils/number'
import { AprProgress } from './AprProgress'
import { isPaidBack, type Obstacle, obstacleOf, progressOf } from './payback'
import type { SortType } from './sortings'

interface Props {
  data: InvestRewardItem
  /** The place of the row in the whole list, from 0. */
  index: number
  sortType: SortType
  /** Loads the list anew. */
  refresh: () => void
}

/** A station: how far it has earned back what it cost, or why nobody can tell. */
export function IncomeCard({ data, index, sortType, refresh }: Props) {
  const [expanded, setExpanded] = useState(false)
  const mayEdit = checkPermission('CostSetting') === true
  const { load, save } = useCosts(data.stationId, refresh)
  const costs = {
    initValues: load,
    onFinish: (settings: CostSettings) => save({ ...settings, financingCost: settings.financingCost || '0' }),
  }
  const obstacle = obstacleOf(data)
  const hasMedal = sortType === 'investRewardsRateDesc' && index < 3
  return (
    <StationRow
      title={data.stationName || MISSING}
      mark={hasMedal && <RankMark rank={index + 1} style={styles.medal} />}
      tags={[data.areaName || MISSING, `装机容量${data.powerCapacity || MISSING}kW`]}
    >
      {obstacle ? (
        <Notice obstacle={obstacle}>
          {obstacle === 'noCosts' && mayEdit && <CostModal {...costs} Icon={<Text style={styles.link}>设置</Text>} />}
        </Notice>
      ) : (
        <>
          <Payback station={data} />
          {expanded && (
            <View style={styles.amounts}>
              <Amount label="总收益" value={data.totalProfit} />
              <Amount label="总成本" value={data.totalCost}>
                {mayEdit && <CostModal {...costs} />}
              </Amount>
            </View>
          )}
          <FoldToggle expanded={expanded} onPress={() => setExpanded(!expanded)} style={styles.lastLine} />
        </>
      )}
    </StationRow>
  )
}

/** Two decimals; what is 0 is as good as unknown. */
const write = (value?: number | null) => withDecimals(value || undefined)

function Payback({ station }: { station: InvestRewardItem }) {
  const progress = progressOf(station)
  return (
    <>
      <View style={styles.figures}>
        {isPaidBack(station) ? (
          <>
            <TotalBox label="已回本" figure={[write(station.paybackYears), '年']} look={looks.dusk} />
            <TotalBox label="已增收" figure={[write(station.netIncome), '元']} look={looks.dusk} />
          </>
        ) : (
          <>
            <TotalBox label="预计回本总时间" figure={[write(station.estimatedPaybackYears), '年']} look={looks.dusk} />
            <TotalBox label="剩余回本时间" figure={[write(station.remainingPaybackYears), '年']} look={looks.dusk} />
          </>
        )}
      </View>
      {progress !== undefined && (
        <View style={styles.progress}>
          <AprProgress percentage={progress} fixed={1} />
        </View>
      )}
    </>
  )
}

const Amount = ({ label, value, children }: { label: string; value?: number | null; children?: ReactNode }) => (
  <View style={styles.amount}>
    <Text style={styles.text}>{label}</Text>
    <View style={styles.value}>
      <TextNumberToast style={styles.number}>{write(value)}</TextNumberToast>
      <Text style={styles.text}>元</Text>
      {children}
    </View>
  </View>
)

const notices: Record<Obstacle, { icon: ImageSourcePropType; text: string; color: string }> = {
  construction: { icon: construction, text: '项目建设调试中，暂时无法计算', color: '#FFA300' },
  noCosts: { icon: noCosts, text: '成本未设置无法计算', color: 'rgba(25, 28, 38, 0.7)' },
  unclear: { icon: unclear, text: '数据异常，暂时无法计算', color: '#FF4848' },
}

function Notice({ obstacle, children }: { obstacle: Obstacle; children?: ReactNode }) {
  const { icon, text, color } = notices[obstacle]
  return (
    <View style={[styles.lastLine, styles.notice]}>
      <Image source={icon} fadeDuration={0} />
      <Text style={[styles.noticeText, { color }]}>{text}</Text>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  medal: { width: 'auto' },
  figures: { flexDirection: 'row', gap: 8 },
  // The label of the bar stands higher than the bar itself.
  progress: { paddingTop: 12 },
  amounts: { gap: 8, padding: 12, borderRadius: 4, backgroundColor: Colors.bgLight },
  amount: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  value: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  number: { fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  text: { fontSize: 12, lineHeight: 18, color: Colors.txtDesc },
  lastLine: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Colors.borderLight, paddingTop: 12 },
  notice: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  noticeText: { flex: 1, fontSize: 12, lineHeight: 18 },
  link: { fontSize: 12, lineHeight: 18, color: Colors.blue },
})
