import { SHORT, useToast } from '@/components/dialog/useToast'
import type { CurveParams } from '@/components/revenue/buildCurveQuery'
import { useLoad } from '@/hooks/useLoad'
import { useApi } from '@/services/useApi'
import { type DetailType, detailTagsOf } from './details'

export interface DetailQuery extends Pick<CurveParams, 'dateType' | 'identityCode'> {
  /** Of the system. */
  id: string
  requestType: DetailType
  range: readonly [begin: string, end: string]
}

/** The totals of a system by day, month or year, also by the periods of the day's prices. */
export function useDetailData({ id, requestType, dateType, range: [startTime, endTime], identityCode }: DetailQuery) {
  const toast = useToast()
  return useLoad(
    useApi().stationV3Profit?.curves,
    { id, dimension: dateType, queryTags: detailTagsOf(requestType), startTime, endTime, identityCode },
    (reason) => toast(reason, SHORT),
  )
}
