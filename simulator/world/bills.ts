import { spanAgo } from './calendar'
import { type Clock, type Day, dayOf } from './clock'
import type { Energy } from './energy'
import { type Roll, rolls } from './random'
import type { Station } from './stations'

/** What the user of a site owes for a month of its sun. */
export interface Bill {
  station: Station
  /** The first day of the month. */
  month: Day
  amount: number
  paid: boolean
}

export class Bills {
  private readonly roll: Roll

  constructor(
    seed: number,
    private readonly clock: Clock,
    private readonly energy: Energy,
  ) {
    this.roll = rolls(seed, 'bill')
  }

  /** The bills of a month that is over: 1 is the last. */
  of(stations: readonly Station[], monthsAgo: number): Bill[] {
    const span = spanAgo(this.clock, 'month', monthsAgo)
    const month = dayOf(span.from)
    return stations.flatMap((station) => {
      const amount = this.energy.read('selfUseProfit', station.systems, span)
      // Old debts are rare.
      const paid = this.roll(station.index, month) > 0.3 / monthsAgo ** 2
      return amount > 0 ? [{ station, month, amount, paid }] : []
    })
  }
}
