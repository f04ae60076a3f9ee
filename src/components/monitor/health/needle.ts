import type { RunHealth } from './runHealth'

type Hours = Pick<RunHealth, 'hours' | 'lowerLimit' | 'upperLimit'>

/** The dial reaches as far to either side of its middle, in degrees. */
const REACH = 115

/** The sum of both limits stands at the end of the dial. Without limits, any hours do. */
function shareOf({ hours, lowerLimit, upperLimit }: Hours) {
  const end = lowerLimit + upperLimit
  return end > 0 ? Math.min(hours / end, 1) : Number(hours > 0)
}

/** Where the needle stands; with `restsUpright` it does so without hours or without limits, else at the beginning. */
export function needleAngle(health: Hours, restsUpright: boolean) {
  const isResting = health.hours === 0 || health.lowerLimit + health.upperLimit === 0
  return restsUpright && isResting ? 0 : 2 * REACH * shareOf(health) - REACH
}

export function needleColor({ hours, lowerLimit, upperLimit }: Hours, restsUpright: boolean) {
  if (hours < lowerLimit) return 'yellow'
  return hours <= upperLimit || (restsUpright && upperLimit === 0) ? 'green' : 'blue'
}
