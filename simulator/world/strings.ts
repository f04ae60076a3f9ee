import { DAY, type Moment } from './clock'
import type { Device } from './devices'
import type { World } from './world'

/** A that a PV string gives in full sun, and the share that is left while its inverter yields too little. */
const RATED = 12.5
const WEAK = 0.35

/** The current of a PV string of an inverter at each of these moments, in A. */
export function stringCurrents({ energy, incidents }: World, { id, system }: Device, moments: readonly Moment[]) {
  // No trouble lasts longer than a week.
  const weak = [...incidents.since((moments[0] ?? 0) - 7 * DAY)].filter(
    ({ trouble, devices }) => trouble === 'inefficient' && devices.some((device) => device.id === id),
  )
  return moments.map((moment) => {
    const isWeak = weak.some(({ start, end }) => start <= moment && moment < end)
    return (RATED * (isWeak ? WEAK : 1) * energy.power(system, moment)) / (1000 * system.capacity)
  })
}
