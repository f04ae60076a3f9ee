import dayjs from 'dayjs'
import type { DateType } from '@/components/form/DateSlider'

/** Whole days, but months and years up to the present one. */
const ranges = {
  date: { timeType: 'day', format: 'YYYY-MM-DD', first: 7, last: 1 },
  month: { timeType: 'month', format: 'YYYY-MM', first: 5, last: 0 },
  year: { timeType: 'year', format: 'YYYY', first: 5, last: 0 },
} as const

/** Asks for what a chart shows at a time. */
export function electricityQuery(stationId: string, dateType: DateType) {
  const { timeType, format, first, last } = ranges[dateType]
  const ago = (count: number) => dayjs().startOf(timeType).subtract(count, timeType).format(format)
  return { stationId, timeType, startTime: ago(first), endTime: ago(last) }
}
