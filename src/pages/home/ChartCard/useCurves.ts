import dayjs from 'dayjs'
import { useCallback, useEffect, useMemo, useState } from 'react'
import type { TagCurves } from '@/services/endpoints/home.records'
import type { ApiResponse } from '@/services/request/Request'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import type { TavioKestleVersion } from '@/store/productApps'
import { alignPeriods } from '@/utils/chartData'
import { SYSTEM_TYPE_ENUM } from '@/utils/codes/system'
import { entriesOf } from '@/utils/entriesOf'
import { DROP_LIST_OPTIONS, FORMAT_MAP, seriesMapOf, YEAR_MONTH_DAY_ENUM } from './curves'

/** Curves, and what they are of. */
interface Answer extends ApiResponse<TagCurves> {
  systemType: SYSTEM_TYPE_ENUM
  period: YEAR_MONTH_DAY_ENUM
}

/** A text where a number belongs counts as none. */
const numberOf = (value: unknown) => (typeof value === 'number' ? value : undefined)

const report = (error: unknown) => console.log('Curves not loaded:', error)

/** The curves of a kind of system, and the share of all its PV energy that was used on the spot. */
export function useCurves(systemType: SYSTEM_TYPE_ENUM, period: YEAR_MONTH_DAY_ENUM, version?: TavioKestleVersion) {
  const { powerMonitorTagCurve } = useApi().home
  const [rate, requestRate] = useRequest(powerMonitorTagCurve, { parallel: false })
  const [curves, requestCurves] = useRequest(powerMonitorTagCurve, { parallel: false })
  const [answer, setAnswer] = useState<Answer>()
  const series = seriesMapOf(version)[systemType]
  const details = DROP_LIST_OPTIONS[systemType]

  const loadCurves = useCallback(async () => {
    const tags = [...series, ...details].map(({ tag }) => tag)
    setAnswer({ ...(await requestCurves({ systemType, dateType: period, tags })), systemType, period })
  }, [requestCurves, systemType, period, series, details])

  const load = useCallback(async () => {
    const hasRate = systemType === SYSTEM_TYPE_ENUM.DistributedPV
    await Promise.all([hasRate && requestRate({ systemType, dateType: 'total', tags: ['selfUseRate'] }), loadCurves()])
  }, [requestRate, loadCurves, systemType])

  const start = useCallback(() => {
    load().catch(report)
  }, [load])
  useEffect(start, [start])

  const isCurrent = answer?.systemType === systemType && answer.period === period
  const loading = rate.loading || curves.loading
  const error = curves.error ?? rate.error
  const lacksRate = systemType === SYSTEM_TYPE_ENUM.DistributedPV && !rate.data && rate.error !== undefined
  // The last curves stay until the chosen ones take their place; after a failure they would be taken for them.
  const drawn = isCurrent || loading || !error ? answer : undefined
  const content = useMemo(() => {
    const { systemType: drawnType, period: drawnPeriod, data } = drawn ?? { systemType, period }
    const entries = entriesOf(data?.systemCurveData)
    const curves = alignPeriods(
      entries.map(({ curves: points }) => entriesOf(points)),
      drawnPeriod,
    )
    const values = Object.fromEntries(
      entries.map(({ tag }, place) => [tag, curves[place]?.map(({ value }) => numberOf(value))]),
    )
    return {
      values,
      seriesData: seriesMapOf(version)[drawnType].map((one) => ({ ...one, data: values[one.tag] })),
      labels: labelsOf(curves.find(({ length }) => length) ?? [], drawnPeriod),
    }
  }, [drawn, systemType, period, version])

  return {
    ...content,
    totalRate: numberOf(rate.data?.data?.systemCurveData?.[0]?.value),
    request: { data: isCurrent && !lacksRate ? answer : undefined, loading, error },
    load,
    start,
  }
}

export function labelsOf(points: readonly { dateTime: string }[], period: YEAR_MONTH_DAY_ENUM): string[] {
  return points.map(({ dateTime }) => {
    const isToday = period === YEAR_MONTH_DAY_ENUM.day && dayjs(dateTime).isSame(dayjs(), 'day')
    return isToday ? '今日' : dayjs(dateTime).format(FORMAT_MAP[period])
  })
}
