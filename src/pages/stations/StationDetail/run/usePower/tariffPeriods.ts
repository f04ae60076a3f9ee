import dayjs from 'dayjs'
import type { ParkPricePeriod } from '@/services/endpoints/monitoring.records'

/** By the names that the platform sends. */
const colors: Readonly<Record<string, string>> = {
  尖: 'rgba(36, 179, 81, 0.60)',
  峰: 'rgba(255, 42, 42, 0.60)',
  平: 'rgba(255, 155, 42, 0.60)',
  谷: 'rgba(59, 101, 238, 0.60)',
  深谷: '#81E1E5',
}

export const periodColor = (name: string) => colors[name] ?? 'transparent'

/** Some platforms send the time of day alone. */
const momentOf = (time: string) => dayjs(/^\d{1,2}:/.test(time) ? `${dayjs().format('YYYY-MM-DD')} ${time}` : time)

/** The first period that holds a moment, its ends included. */
export const periodAt = (periods: readonly ParkPricePeriod[], moment: number) =>
  periods.find(({ startTime, endTime }) => !momentOf(startTime).isAfter(moment) && !momentOf(endTime).isBefore(moment))
    ?.periodType

/** The part of the day that each period takes, in percent; the last one reaches to its end. */
export function sharesOfDay(periods: readonly ParkPricePeriod[]): number[] {
  const shares = periods
    .slice(0, -1)
    .map(({ startTime, endTime }) => (100 * momentOf(endTime).diff(momentOf(startTime), 'second')) / 86_400)
  return periods.length ? [...shares, 100 - shares.reduce((sum, share) => sum + share, 0)] : []
}
