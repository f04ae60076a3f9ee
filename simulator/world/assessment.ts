import type { Day } from './clock'
import { type Roll, rolls } from './random'
import type { Station } from './stations'

/** What builders and maintainers promised that a system makes of its sun. */
const GUARANTEED_PERFORMANCE = 0.76

/** Below this power factor the grid asks for a penalty. */
export const REQUIRED_POWER_FACTOR = 0.9

/** How stations do against what was promised or is required. */
export class Assessment {
  private readonly roll: Roll

  constructor(seed: number) {
    this.roll = rolls(seed, 'power factor')
  }

  isBehindGuarantee({ systems }: Station) {
    return systems.some(({ type, performance }) => type === 'DistributedPV' && performance < GUARANTEED_PERFORMANCE)
  }

  /** Of a month, named by its first day. */
  powerFactor({ index }: Station, month: Day) {
    return 0.82 + 0.175 * this.roll(index, month) ** 0.35
  }
}
