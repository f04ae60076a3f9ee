import dayjs from 'dayjs'
import type { DateLevel } from '@/components/chart/labels'

const FORMAT = 'YYYY-MM-DD HH:mm:ss'

/** Seven days, six months or three years up to a date. */
function spanUntil(date: dayjs.Dayjs, level: DateLevel) {
  const isFirst = date.date() === 1
  switch (level) {
    case 'day':
      return [date.subtract(6, 'day').startOf('day'), date.endOf('day')] as const
    // On the 1st the new month has nothing to show yet.
    case 'month':
      return [
        date.subtract(isFirst ? 6 : 5, 'month').startOf('day'),
        date.subtract(isFirst ? 1 : 0, 'month').endOf('day'),
      ] as const
    case 'year':
      return [
        date.subtract(isFirst ? 3 : 2, 'year').subtract(1, 'day'),
        date.subtract(isFirst ? 1 : 0, 'year').subtract(1, 'day'),
      ] as const
  }
}

/** What is asked for: nothing before the system ran, unless it began after all of it. */
export function rangeUntil(date: Date, level: DateLevel, productionTime?: string): readonly [string, string] {
  const last = dayjs(date).endOf('day')
  const [begin, usualEnd] = spanUntil(dayjs(date), level)
  const production = dayjs(productionTime || null)
  const isYoung = production.isValid() && !production.isBefore(begin) && !production.isAfter(last)
  // On the 1st months and years end early, which would hide all that a system has brought since it began.
  const end = isYoung && production.isAfter(usualEnd) ? last : usualEnd
  return [(isYoung ? production : begin).format(FORMAT), end.format(FORMAT)]
}

const yesterday = () => dayjs().subtract(1, 'day')

/** The dates that can be looked at. A system in its first week has but one. */
export function limitsOf(productionTime?: string) {
  const latest = yesterday()
  const week = dayjs(productionTime || null).add(6, 'day')
  return {
    minDate: week.isValid() ? (week.isBefore(latest) ? week : latest).toDate() : undefined,
    maxDate: latest.toDate(),
  }
}

export const latestDate = () => yesterday().toDate()
