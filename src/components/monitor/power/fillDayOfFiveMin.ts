import type { CurvePoint } from '@/services/endpoints/assets.records'
import { keyBy } from '@/utils/keyBy'
import { s2n } from '@/utils/number'

const two = (number: number) => String(number).padStart(2, '0')

const times = Array.from({ length: 289 }, (_, slot) => {
  const minutes = 5 * (slot + 1)
  return `${two(Math.floor(minutes / 60) % 24)}:${two(minutes % 60)}:00`
})

/** The slots of the next day that close the axis. */
const CLOSING = 2

/** kW at every fifth minute of a day, from points in W. Only points at these very minutes count. */
export function fillDayOfFiveMin(points: readonly Partial<CurvePoint>[] = []) {
  const known = keyBy(
    points.map(({ dateTime = '', value }) => ({ time: dateTime.slice(11, 19), power: s2n(value) })),
    'time',
  )
  return times.map((dateTime, slot) => {
    const power = slot < times.length - CLOSING ? known[dateTime]?.power : undefined
    return { dateTime, value: power === undefined ? 0 : (power / 1000).toFixed(2) }
  })
}
