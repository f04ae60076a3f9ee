import { useState } from 'react'
import { ListTabs } from '@/components/basic/ListTabs'
import { useParams } from '@/hooks/useParams'
import { useTrackTab } from '@/hooks/useTrackTab'
import { firstMonth, monthIn } from '@/pages/analysis/ranking/months'
import { RankedMonthPicker } from '@/pages/analysis/ranking/RankedMonthPicker'
import { RankingFrame, tabRow } from '@/pages/analysis/ranking/RankingFrame'
import { type RankedFigure, StationRanking } from '@/pages/analysis/ranking/StationRanking'

const tabs = [
  { key: 'weightedEPrice', label: '收益绩效' },
  { key: 'dailyEquivalentHours', label: '发电绩效' },
] as const

/** The stations by what a kWh has brought, and by how long a day they have run at full power. */
export default function ScoreRank() {
  const params = useParams<'scoreRank'>()
  const [month, setMonth] = useState(() => firstMonth(params))
  const [rankedMonth, setRankedMonth] = useState(month.getMonth())
  const [figure, setFigure] = useState<RankedFigure>('weightedEPrice')
  const [highestFirst, setHighestFirst] = useState({ weightedEPrice: true, dailyEquivalentHours: true })
  useTrackTab(figure === 'weightedEPrice' ? 'scoreRank-Tab-Income' : 'scoreRank-Tab-Generation')

  return (
    <RankingFrame month={rankedMonth} choice={<RankedMonthPicker value={month} onChange={setMonth} />}>
      <ListTabs tabs={tabs} activeKey={figure} onPress={({ key }) => setFigure(key)} style={tabRow} />
      <StationRanking
        key={figure}
        by={figure}
        month={month}
        isPositive={highestFirst[figure]}
        onOrder={(isPositive) => setHighestFirst({ ...highestFirst, [figure]: isPositive })}
        onDate={(date) => setRankedMonth((shown) => monthIn(date) ?? shown)}
      />
    </RankingFrame>
  )
}
