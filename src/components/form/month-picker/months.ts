import dayjs from 'dayjs'

/** A month as YYYY-MM. Texts in this form sort by time. */
export type Month = string

/** One month, or the first and the last of a range; the last is "" until it is chosen. */
export type MonthValue = Month | readonly [first: Month, last: Month]

export const FIRST_YEAR = 2000
export const YEARS = Array.from({ length: 51 }, (_, index) => FIRST_YEAR + index)

export const monthOf = (year: number, month: number): Month => `${year}-${String(month).padStart(2, '0')}`

const isRange = (value?: MonthValue): value is readonly [Month, Month] => Array.isArray(value)

/** The limits are months or days; a month counts by its first day. */
export function isMonthDisabled(month: Month, min?: string, max?: string): boolean {
  const begin = dayjs(month)
  return Boolean((min && begin.isBefore(dayjs(min))) || (max && begin.isAfter(dayjs(max))))
}

/** The selection with which the calendar opens: a value of the other kind counts as none. */
export const opening = (value: MonthValue | undefined, single: boolean): MonthValue | undefined =>
  value && isRange(value) !== single ? value : undefined

/** The row that shows the year of a value. */
export function yearIndex(value?: MonthValue, min?: string): number {
  const month = (isRange(value) ? value[0] : value) || min
  const year = dayjs(month || undefined).year()
  return Math.min(YEARS.length - 1, Math.max(0, year - FIRST_YEAR))
}

/** The selection after a press on a month. */
export function pressMonth(selection: MonthValue | undefined, month: Month, single: boolean): MonthValue {
  if (single) return month
  if (isRange(selection) && selection[0] && !selection[1] && month >= selection[0]) return [selection[0], month]
  return [month, '']
}

export const isComplete = (selection?: MonthValue): selection is MonthValue =>
  isRange(selection) ? Boolean(selection[0] && selection[1]) : Boolean(selection)

export type MonthMark = 'end' | 'inside' | 'none'

export function markOf(month: Month, selection?: MonthValue): MonthMark {
  if (!isRange(selection)) return month === selection ? 'end' : 'none'
  const [first, last] = selection
  if (month === first || month === last) return 'end'
  return last && month > first && month < last ? 'inside' : 'none'
}
