import dayjs, { type Dayjs } from 'dayjs'
import type { ParkPricePeriod } from '@/services/endpoints/monitoring.records'
import { entriesOf } from '@/utils/entriesOf'

/** By the names that the platform sends. */
const colors: Readonly<Record<string, string>> = {
  尖: 'rgba(36, 179, 81, 0.60)',
  峰: 'rgba(255, 42, 42, 0.60)',
  平: 'rgba(255, 155, 42, 0.60)',
  谷: 'rgba(59, 101, 238, 0.60)',
  深谷: '#81E1E5',
}

export const periodColor = (name: string) => colors[name] ?? 'transparent'

export interface PricedHours {
  name: string
  from: Dayjs
  to: Dayjs
}

/** A time comes with its date or, as "08:00", without. */
const momentOf = (time: string) => dayjs(/^\d{1,2}:/.test(time) ? `${dayjs().format('YYYY-MM-DD')} ${time}` : time)

export const pricedHours = (periods?: readonly ParkPricePeriod[]): PricedHours[] =>
  entriesOf(periods)
    .map(({ periodType, startTime, endTime }) => {
      const [from, end] = [momentOf(startTime), momentOf(endTime)]
      return { name: periodType, from, to: end.isAfter(from) ? end : end.add(1, 'day') }
    })
    .filter(({ from, to }) => from.isValid() && to.isValid())

/** What part of the day each period takes, in percent; the last one reaches to its end. */
export function sharesOfDay(periods: readonly PricedHours[]): number[] {
  const shares = periods.slice(0, -1).map(({ from, to }) => (100 * to.diff(from, 'second')) / 86_400)
  return periods.length ? [...shares, 100 - shares.reduce((sum, share) => sum + share, 0)] : []
}
