/** What one column of a chart stands for. */
export type DateLevel = 'day' | 'month' | 'year'

/** A text such as "2026-06-15 08:30:00", also shorter and with other signs between its numbers, or milliseconds. */
export type Moment = string | number

function partsOf(moment: Moment): (number | undefined)[] {
  if (typeof moment === 'string') return (moment.match(/\d+/g) ?? []).map(Number)
  const date = new Date(moment)
  return [date.getFullYear(), date.getMonth() + 1, date.getDate(), date.getHours(), date.getMinutes()]
}

const twoDigits = (number: number) => String(number).padStart(2, '0')

/** Writes a moment in a pattern of YYYY, M, MM, D, DD, HH and mm. */
export function writeTime(moment: Moment, pattern: string): string {
  const [year = 0, month = 1, day = 1, hour = 0, minute = 0] = partsOf(moment)
  const written: Record<string, string> = {
    YYYY: String(year),
    M: String(month),
    MM: twoDigits(month),
    D: String(day),
    DD: twoDigits(day),
    HH: twoDigits(hour),
    mm: twoDigits(minute),
  }
  return pattern.replace(/YYYY|MM?|DD?|HH|mm/g, (token) => written[token] ?? token)
}

const patterns: Record<DateLevel, string> = { day: 'YYYY-MM-DD', month: 'YYYY-MM', year: 'YYYY' }

/** Whether the moment lies in the present day, month or year. */
export const isPresent = (moment: Moment, level: DateLevel) =>
  writeTime(moment, patterns[level]) === writeTime(Date.now(), patterns[level])
