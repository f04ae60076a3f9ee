import type { StationProfitSummary } from '@/services/endpoints/profit.records'
import { looks } from './roi/looks'
import { MonthRoi } from './roi/MonthRoi'
import { RoiProgress } from './roi/RoiProgress'
import { TotalRoi } from './roi/TotalRoi'

interface Props {
  summary?: StationProfitSummary
  look?: keyof typeof looks
}

/** How far a station has paid for itself: in all, this month, and month by month. */
export function Roi({ summary = {}, look = 'blue' }: Props) {
  const { totalReturnInfo, currMonthReturnInfo, returnSegmentInfos, financeFlag } = summary
  const cost = financeFlag ? '月供金额' : '月均摊成本'
  return (
    <>
      <TotalRoi {...totalReturnInfo} look={looks[look]} />
      <RoiProgress {...currMonthReturnInfo} cost={cost} look={looks[look]} />
      <MonthRoi months={returnSegmentInfos} cost={cost} look={looks[look]} />
    </>
  )
}
