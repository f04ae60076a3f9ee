import { untilYesterday } from './calendar'
import { type Clock, DAY } from './clock'
import type { Energy } from './energy'
import { PRICE } from './finance'
import { between, type Roll, rolls } from './random'
import type { Station } from './stations'

/** What a station has cost in 元. */
export interface StationCosts {
  construction: number
  maintenance: number
  financing: number
}

/** How far a station has earned its costs back. */
export interface StationReturn {
  costs?: StationCosts
  /** 元 */
  totalCost?: number
  profit: number
  /** The part of the costs that is earned. */
  rate?: number
  /** Days of operation so far, and until the costs are earned if it goes on like this. */
  days: number
  paybackDays?: number
}

const totalOf = ({ construction, maintenance, financing }: StationCosts) => construction + maintenance + financing

/** The costs of stations, as their users have set them. */
export class Costs {
  private readonly saved = new Map<string, StationCosts | undefined>()
  private readonly roll: Roll

  constructor(
    seed: number,
    private readonly clock: Clock,
    private readonly energy: Energy,
  ) {
    this.roll = rolls(seed, 'cost')
  }

  /** Costs of 0 are as good as none: nothing could be earned back. */
  save({ id }: Station, costs: StationCosts) {
    this.saved.set(id, totalOf(costs) > 0 ? costs : undefined)
  }

  /** Nobody has set the costs of some stations yet. */
  of(station: Station): StationCosts | undefined {
    if (this.saved.has(station.id) || station.index % 8 === 6) return this.saved.get(station.id)
    const capacity = station.systems.reduce((sum, system) => sum + system.capacity, 0)
    const construction = Math.round((between(0.65, 1.05, this.roll(station.index)) * PRICE * capacity) / 1000) * 1000
    return { construction, maintenance: 0.03 * construction, financing: 0.08 * construction }
  }

  returnOf(station: Station): StationReturn {
    const { to } = untilYesterday(this.clock)
    const profit = this.energy.tag('profitTotalTenant', station.systems, untilYesterday(this.clock))
    const days = Math.max(0, to - Math.min(...station.systems.map(({ since }) => since))) / DAY
    const costs = this.of(station)
    if (!costs) return { profit, days }
    const totalCost = totalOf(costs)
    return {
      costs,
      totalCost,
      profit,
      days,
      rate: profit / totalCost,
      paybackDays: profit > 0 ? (totalCost * days) / profit : undefined,
    }
  }
}
