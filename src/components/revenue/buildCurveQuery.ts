import dayjs from 'dayjs'
import type { DateLevel } from '@/components/chart/labels'
import { type RequestType, requestTagsEnum } from './metrics'

export interface CurveParams {
  /** Of the system, or of the station for `overviewProfit`. */
  id?: string
  requestType: RequestType
  dateType: DateLevel
  /** First and last moment; what is empty follows from `dateType`. */
  range?: readonly [begin: string, end: string]
  /** Since when the system has run: without a range, nothing before it is asked for. */
  productionTime?: string
  /** The user's product app, by the platform's name. */
  identityCode?: string
}

const FORMAT = 'YYYY-MM-DD HH:mm:ss'

/** Without a range: the last seven days, six months or three years, up to the end of yesterday. */
export function buildCurveQuery({ requestType, dateType, range, productionTime, ...others }: CurveParams) {
  const yesterday = dayjs().subtract(1, 'day').endOf('day')
  const begins = {
    day: () => dayjs().subtract(7, 'day'),
    month: () => yesterday.startOf('month').subtract(5, 'month'),
    year: () => yesterday.startOf('year').subtract(2, 'year'),
  }
  const begin = begins[dateType]()
  const production = dayjs(productionTime || null)
  return {
    dimension: dateType,
    queryTags: requestTagsEnum[requestType] ?? [],
    startTime: dayjs(range?.[0] || (production.isAfter(begin) ? production : begin)).format(FORMAT),
    endTime: dayjs(range?.[1] || yesterday).format(FORMAT),
    ...others,
  }
}
