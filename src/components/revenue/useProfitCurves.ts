import dayjs from 'dayjs'
import { useMemo } from 'react'
import { useLoad } from '@/hooks/useLoad'
import type { MetricCurve } from '@/services/endpoints/profit.records'
import { useApi } from '@/services/useApi'
import { entriesOf } from '@/utils/entriesOf'
import { s2n } from '@/utils/number'
import { buildCurveQuery, type CurveParams } from './buildCurveQuery'
import { metrics } from './metrics'

/**
 * Revenue or energy of a system, or of a whole station, as series for `getRevenueChartOption`. `request` and `load` are
 * for a `LoadFrame` around the chart.
 */
export function useProfitCurves({ id, requestType, dateType, range, productionTime, identityCode }: CurveParams) {
  const [begin = '', end = ''] = range ?? []
  const today = dayjs().format('YYYY-MM-DD')
  // biome-ignore lint/correctness/useExhaustiveDependencies: the query tells the time, and may only change with the day.
  const query = useMemo(
    () =>
      id ? buildCurveQuery({ id, requestType, dateType, range: [begin, end], productionTime, identityCode }) : null,
    [id, requestType, dateType, begin, end, productionTime, identityCode, today],
  )
  const [request, load] = useLoad(useApi().stationV3Profit?.curves, query)
  const answer = request.data
  const data = useMemo(() => entriesOf(answer?.data?.dataList).map(toCurveSeries), [answer])
  return { loaded: !request.loading && (answer ?? request.error) !== undefined, data, request, load }
}

export type CurveSeries = ReturnType<typeof toCurveSeries>

/** A fraction in percent; a missing one stays missing. */
function toPercent(fraction: unknown) {
  const known = s2n(fraction)
  return known === undefined ? undefined : 100 * known
}

/** Rates come as fractions. */
export function toCurveSeries({ tag, curves }: MetricCurve) {
  const points = entriesOf(curves)
  const data = tag === 'selfUseRate' ? points.map((point) => ({ ...point, value: toPercent(point.value) })) : points
  return { ...metrics[tag], name: metrics[tag]?.name ?? '', data, id: tag }
}
