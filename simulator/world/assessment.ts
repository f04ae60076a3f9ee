import type { Day } from './clock'
import { type Roll, rolls } from './random'
import type { Station } from './stations'

/** What builders and maintainers promised that a system makes of its sun. */
const GUARANTEED_PERFORMANCE = 0.76

/** Below this power factor the grid asks for a penalty. */
const REQUIRED_POWER_FACTOR = 0.9

/** How stations do against what was promised or is required. */
export class Assessment {
  private readonly roll: Roll

  constructor(seed: number) {
    this.roll = rolls(seed, 'power factor')
  }

  behindGuarantee(stations: readonly Station[]) {
    return stations.filter(({ systems }) =>
      systems.some(({ type, performance }) => type === 'DistributedPV' && performance < GUARANTEED_PERFORMANCE),
    )
  }

  /** The power factor of a month, which its first day names. */
  powerFactor({ index }: Station, month: Day) {
    return 0.82 + 0.175 * this.roll(index, month) ** 0.35
  }

  withLowPowerFactor(stations: readonly Station[], month: Day) {
    return stations.filter((station) => this.powerFactor(station, month) < REQUIRED_POWER_FACTOR)
  }
}
