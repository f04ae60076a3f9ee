import dayjs from 'dayjs'
import type { MonthValue } from '@/components/form/MonthPicker'
import { monthOfYesterday } from '@/utils/dates'

/** First and last, as "YYYY-MM". */
export type MonthRange = Extract<MonthValue, readonly unknown[]>

const MOST_MONTHS = 12

/** Up to the month of yesterday. */
export function lastSixMonths(): MonthRange {
  const last = monthOfYesterday()
  return [last.subtract(5, 'month').format('YYYY-MM'), last.format('YYYY-MM')]
}

/** More than can be looked at together. */
export function isTooLong(selection?: MonthValue): boolean {
  if (!Array.isArray(selection) || !selection[1]) return false
  const [first, last] = selection
  return dayjs(last).diff(first, 'month') >= MOST_MONTHS
}
