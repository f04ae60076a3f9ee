import dayjs, { type ConfigType } from 'dayjs'
import { MISSING } from './number'

/** A moment in the given pattern, "--" where there is none. */
export function getMoment(value: ConfigType, format: string): string {
  const moment = dayjs(value || null)
  return moment.isValid() ? moment.format(format) : MISSING
}

const PLATFORM_TIME = /^(\d{4}-\d\d-\d\d) (\d\d:\d\d:\d\d)$/

/** When something happened: the platform's texts tell it by the clock of the stations, wherever the phone is. */
export const stationTime = (time: ConfigType) =>
  dayjs(typeof time === 'string' ? time.replace(PLATFORM_TIME, '$1T$2+08:00') : time)

export const isCurrentMonthFirstDayFn = () => dayjs().date() === 1

/** The month that figures call the present one: that of yesterday, since a day counts once it is over. */
export const monthOfYesterday = () => dayjs().subtract(1, 'day').startOf('month')

/** From the first of this month to yesterday. */
export function getCurrentMonthDate(): string {
  const today = dayjs()
  return `${today.startOf('month').format('YYYY/MM/DD')}-${today.subtract(1, 'day').format('MM/DD')}`
}

export function getLastMonthDate(): string {
  const month = dayjs().subtract(1, 'month')
  return `${month.startOf('month').format('YYYY/MM/DD')}-${month.endOf('month').format('MM/DD')}`
}

interface DateRange {
  start?: ConfigType
  end?: ConfigType
  format?: string
  unit?: 'days' | 'months' | 'years'
}

/** The dates after a start up to an end, the oldest first; unless told otherwise the last seven days. */
export function getDateRange({ start, end, format = 'MM/DD', unit = 'days' }: DateRange = {}): string[] {
  const now = dayjs()
  const last = dayjs(end ?? now)
  const count = Math.max(1, last.diff(start ?? now.subtract(7, 'day'), unit))
  return Array.from({ length: count }, (_, index) => last.subtract(count - 1 - index, unit).format(format))
}

/** The months of this year of which at least one day is over. */
export function getMonthOptions() {
  const today = dayjs()
  const count = today.month() + (today.date() === 1 ? 0 : 1)
  return Array.from({ length: count }, (_, index) => {
    const month = today.startOf('year').month(index)
    return { label: month.format('YYYY/MM'), value: month.format('YYYY-MM-DD') }
  })
}

/** First and last of the thirty days that end yesterday. */
export function getThirtyDays(): [begin: string, end: string] {
  const yesterday = dayjs().subtract(1, 'day')
  return [yesterday.subtract(29, 'day').format('YYYY-M-D'), yesterday.format('YYYY-M-D')]
}

const MINUTE = 60_000
const DAY = 24 * 60 * MINUTE
const YEAR = 365.2425 * DAY

/** In each unit, up to how many are told in it. */
const spans = [
  { unit: '分钟', length: MINUTE, most: 44 },
  { unit: '小时', length: 60 * MINUTE, most: 21 },
  { unit: '天', length: DAY, most: 25 },
  { unit: '个月', length: YEAR / 12, most: 10 },
]

function tellSpan(size: number): string {
  if (Math.round(size / 1000) <= 44) return '几秒'
  for (const { unit, length, most } of spans) {
    const count = Math.round(size / length)
    if (count <= most) return `${count} ${unit}`
  }
  return `${Math.round(size / YEAR)} 年`
}

/**
 * How long ago a moment was, or how soon it comes: 3 小时前, 几秒内. The plugin of dayjs has the same words but counts
 * by the calendar: it would tell 46 days as one month or as two, depending on the date.
 */
export function fromNow(time: ConfigType): string {
  const moment = dayjs(time || null)
  if (!moment.isValid()) return MISSING
  const elapsed = Date.now() - moment.valueOf()
  return tellSpan(Math.abs(elapsed)) + (elapsed < 0 ? '内' : '前')
}
