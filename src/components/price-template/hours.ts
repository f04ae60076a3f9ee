import type { TouPeriodSpan } from '@/services/endpoints/bills.records'
import { isTouPeriod, type TouPeriod } from '@/utils/codes/touPeriod'
import { entriesOf } from '@/utils/entriesOf'

/** Hours since midnight of "HH:mm" or "HH:mm:ss". */
function hourOf(time: string) {
  const [hours = 0, minutes = 0, seconds = 0] = String(time).split(':').map(Number)
  return hours + minutes / 60 + seconds / 3600
}

export interface DayPart {
  period: TouPeriod
  from: number
  to: number
}

/** The spans of a day in hours, as they were sent. What ends no later than it begins goes on past midnight. */
export const dayParts = (spans?: readonly TouPeriodSpan[]): DayPart[] =>
  entriesOf(spans).flatMap(({ type: period, startTime, endTime }) => {
    if (!isTouPeriod(period)) return []
    const [from, to] = [hourOf(startTime), hourOf(endTime)]
    const parts =
      to > from
        ? [{ period, from, to }]
        : [
            { period, from, to: 24 },
            { period, from: 0, to },
          ]
    return parts.filter((part) => part.to > part.from)
  })

/** The period of each hour of a day. An hour that two spans touch belongs to the later one in the list. */
export function periodsByHour(spans?: readonly TouPeriodSpan[]): (TouPeriod | undefined)[] {
  const parts = dayParts(spans)
  return Array.from({ length: 24 }, (_, hour) => parts.findLast(({ from, to }) => from < hour + 1 && to > hour)?.period)
}
