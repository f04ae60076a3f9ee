import { spanAgo } from './calendar'
import { type Clock, type Day, dateOf, dayAt, dayOf, startOf } from './clock'
import type { Energy } from './energy'
import type { Place } from './places'
import { type Roll, rolls } from './random'
import { normalSunshine } from './sky'
import type { Station } from './stations'

/** What builders and maintainers promised that a system makes of a normal month's sun. */
const GUARANTEED_PERFORMANCE = 0.74

/** Below this power factor the grid asks for a penalty. */
const REQUIRED_POWER_FACTOR = 0.9

interface Progress {
  /** kWh */
  generated: number
  guaranteed: number
}

/** How stations do against what was promised or is required. */
export class Assessment {
  private readonly roll: Roll

  constructor(
    seed: number,
    private readonly clock: Clock,
    private readonly energy: Energy,
  ) {
    this.roll = rolls(seed, 'power factor')
  }

  /** The days of the present month: all, and those that are over. */
  get days() {
    const today = this.clock.today()
    const { year, month, date } = dateOf(today)
    return { first: dayAt(year, month), total: dayAt(year, month + 1) - dayAt(year, month), over: date - 1 }
  }

  /** What stations have generated this month, and what is guaranteed for all of it. */
  progress(stations: readonly Station[], until = this.clock.now()): Progress {
    const { first, total } = this.days
    const systems = stations.flatMap((station) => station.systems)
    const sunshine = new Map<Place, number>()
    const normal = (place: Place) => {
      const known = sunshine.get(place) ?? normalSunshine(place, first, total)
      sunshine.set(place, known)
      return known
    }
    const guaranteed = systems.reduce((sum, { type, since, capacity, station }) => {
      const counts = type === 'DistributedPV' && since < startOf(first)
      return counts ? sum + GUARANTEED_PERFORMANCE * capacity * normal(station.place) : sum
    }, 0)
    return { guaranteed, generated: this.energy.read('generation', systems, { from: startOf(first), to: until }) }
  }

  /** The stations that had fallen behind the calendar when today began. */
  behind(stations: readonly Station[]) {
    const { first, total, over } = this.days
    return stations.filter((station) => {
      const { generated, guaranteed } = this.progress([station], startOf(first + over))
      return generated < (guaranteed * over) / total
    })
  }

  /** The power factor of a month, which its first day names. */
  powerFactor({ index }: Station, month: Day) {
    return 0.82 + 0.175 * this.roll(index, month) ** 0.35
  }

  withLowPowerFactor(stations: readonly Station[]) {
    const month = dayOf(spanAgo(this.clock, 'month').from)
    return stations.filter((station) => this.powerFactor(station, month) < REQUIRED_POWER_FACTOR)
  }
}
