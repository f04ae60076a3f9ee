import dayjs, { type Dayjs } from 'dayjs'

/** Whether prices are looked at by month or by day. */
export type DateLevel = 'm' | 'd'

export const MONTH = 'YYYY-MM'
const DAY = 'YYYY-MM-DD'

/** What the arrows step through. */
const units = { m: 'year', d: 'month' } as const

/**
 * The month or the day whose prices are shown. For a day, a month stands for its first one and the present month for
 * today, unless it is known to have no days to choose from.
 */
export function shownDate(level: DateLevel, value: string, hasDays = true, now = dayjs()): string {
  const date = dayjs(value)
  if (level === 'm') return date.format(MONTH)
  if (value.length > MONTH.length) return value
  return (hasDays && date.isSame(now, 'month') ? now : date.startOf('month')).format(DAY)
}

/** Where an arrow leads, between the start of production and now: to the last month of another year, or to another month. */
export function stepFrom(level: DateLevel, value: string, by: 1 | -1, start: Dayjs, now = dayjs()): string | undefined {
  const unit = units[level]
  const shown = dayjs(value).startOf(unit)
  const hasMore = by > 0 ? shown.isBefore(now, unit) : shown.isAfter(start, unit)
  if (!hasMore) return undefined
  const next = shown.add(by, unit)
  if (level === 'd') return next.format(MONTH)
  return (next.isSame(now, unit) ? now : next.endOf(unit)).format(MONTH)
}

/** The months of a year; those before the start of production and those to come can't be chosen. */
export const monthsOf = (value: string, start: Dayjs, now = dayjs()) =>
  Array.from({ length: 12 }, (_, index) => {
    const month = dayjs(value).startOf('year').month(index)
    return {
      value: month.format(MONTH),
      label: `${index + 1}月`,
      disabled: month.isBefore(start, 'month') || month.isAfter(now, 'month'),
    }
  })
