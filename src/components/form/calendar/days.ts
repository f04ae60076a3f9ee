import dayjs from 'dayjs'

/** A day as YYYY-MM-DD. Texts in this form sort by time. */
export type Day = string

/** Nothing, one day, or the first and the last of a range. */
export type DaySelection = readonly [first?: Day, last?: Day]

/** Reads a day, or two with a comma between them. */
export function parseSelection(text: string): DaySelection {
  const [first, last] = text.split(',')
  if (!first) return []
  return last ? [first, last] : [first]
}

/** The selection after a press on a day: the second one completes a range, also when it is the earlier. */
export function pressDay([first, last]: DaySelection, day: Day, single: boolean): DaySelection {
  if (single || !first || last) return [day]
  return day < first ? [day, first] : [first, day]
}

/** All months, as YYYY-MM, from that of the earliest day to the present one. */
export function monthsSince(earliest: Day): string[] {
  const present = dayjs().startOf('month')
  const count = Math.max(0, present.diff(dayjs(earliest).startOf('month'), 'month'))
  return Array.from({ length: count + 1 }, (_, index) => present.subtract(count - index, 'month').format('YYYY-MM'))
}

/** How many cells of a week that begins on Monday stand before a month, and how many days it has. */
function shapeOf(month: string) {
  const first = dayjs(`${month}-01`)
  return { before: (first.day() + 6) % 7, days: first.daysInMonth() }
}

export function weekCount(month: string): number {
  const { before, days } = shapeOf(month)
  return Math.ceil((before + days) / 7)
}

/** Rows of seven, with nothing beside the month's own days. */
export function weeksOf(month: string): (Day | undefined)[][] {
  const { before, days } = shapeOf(month)
  const dayAt = (cell: number) => {
    const date = cell - before + 1
    return date >= 1 && date <= days ? `${month}-${String(date).padStart(2, '0')}` : undefined
  }
  return Array.from({ length: weekCount(month) }, (_, week) =>
    Array.from({ length: 7 }, (_, weekday) => dayAt(week * 7 + weekday)),
  )
}
