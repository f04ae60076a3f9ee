import { useState } from 'react'
import { useParams } from '@/hooks/useParams'
import { firstMonth } from '../ranking/months'
import { RankedMonthPicker } from '../ranking/RankedMonthPicker'
import { RankingFrame } from '../ranking/RankingFrame'
import { StationRanking } from '../ranking/StationRanking'

/** The stations by how long a day they have run at full power. */
export default function ScoreRankNew() {
  const params = useParams<'scoreRankNew'>()
  const [month, setMonth] = useState(() => firstMonth(params))
  const [isPositive, setPositive] = useState(true)
  return (
    <RankingFrame month={month.getMonth()} choice={<RankedMonthPicker value={month} onChange={setMonth} />}>
      <StationRanking by="dailyEquivalentHours" month={month} isPositive={isPositive} onOrder={setPositive} />
    </RankingFrame>
  )
}
