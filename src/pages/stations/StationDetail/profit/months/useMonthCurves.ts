import { useMemo } from 'react'
import { useLoad } from '@/hooks/useLoad'
import type { SelfUseRatioPoint, UseCurves } from '@/services/endpoints/profit.records'
import { useApi } from '@/services/useApi'
import { entriesOf } from '@/utils/entriesOf'

export type MonthFigure = 'profit' | 'gen' | 'rate'

/** One curve, or two for energy that stayed on the site and that went to the grid. */
const curvesIn = ({ dataList, selfUse, upGrid }: UseCurves & { dataList?: SelfUseRatioPoint[] }) =>
  dataList ? [entriesOf(dataList)] : [entriesOf(selfUse), entriesOf(upGrid)]

/** A figure of a station by month. */
export function useMonthCurves(stationId: string, figure: MonthFigure) {
  const { stationProfit } = useApi()
  const when = (wanted: MonthFigure) => (figure === wanted ? { stationId } : null)
  const [profit, loadProfit] = useLoad(stationProfit.months, when('profit'))
  const [gen, loadGen] = useLoad(stationProfit.monthsGen, when('gen'))
  const [rate, loadRate] = useLoad(stationProfit.monthsSelfUse, when('rate'))

  const request = { profit, gen, rate }[figure]
  const answer = request.data
  const curves = useMemo(() => answer && curvesIn(answer.data ?? {}), [answer])
  return { request, load: { profit: loadProfit, gen: loadGen, rate: loadRate }[figure], curves }
}
