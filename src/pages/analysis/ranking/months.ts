import dayjs from 'dayjs'
import { monthOfYesterday } from '@/utils/dates'

export interface RankingParams {
  /** A day of the month to begin with; the latest month without it. */
  date?: string
}

/** The months to choose from: those of this year of which a day is over, on 1 January the year that has just ended. */
export function rankedMonths() {
  const last = monthOfYesterday()
  return { minDate: last.startOf('year').toDate(), maxDate: last.toDate() }
}

export function firstMonth({ date }: RankingParams): Date {
  const wanted = dayjs(date || null)
  return wanted.isValid() ? wanted.toDate() : rankedMonths().maxDate
}

/** The month of a date such as "2026-05-01", from 0 to 11. */
export function monthIn(date?: string | null) {
  const month = Number(String(date).split('-')[1])
  return month >= 1 && month <= 12 ? month - 1 : undefined
}
