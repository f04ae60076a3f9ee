import { type Clock, type Day, dateOf, dayAt, startOf } from './clock'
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

  /** The bills of the month that ended `monthsAgo` months before this one began. */
  of(stations: readonly Station[], monthsAgo = 0): Bill[] {
    const { year, month } = dateOf(this.clock.today())
    const first = dayAt(year, month - monthsAgo - 1)
    const span = { from: startOf(first), to: startOf(dayAt(year, month - monthsAgo)) }
    return stations.flatMap((station) => {
      const amount = this.energy.read('selfUseProfit', station.systems, span)
      // Old debts are rare.
      const paid = this.roll(station.index, first) > 0.3 / (monthsAgo + 1) ** 2
      return amount > 0 ? [{ station, month: first, amount, paid }] : []
    })
  }
}
