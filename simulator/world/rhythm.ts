import { type Day, dayAt, dayOf, hourOf, type Moment } from './clock'

/** Nothing happened before. */
const FIRST_DAY = dayAt(2021, 1)

/** What a day brings until an hour. It only grows. */
export type DayCurve = (hour: number) => number

/** A span of a day in which something has one price. */
export interface PricedHours {
  from: number
  to: number
  price: number
}

/**
 * How something comes in over time, such as the sun over a city. All figures of the world are pieces of rhythms, so
 * that a month is the sum of its days and a day that of its minutes, for any number of stations and without a table.
 */
export class Rhythm {
  /** What came in from the first day until the start of each day. */
  private readonly sums = [0]

  constructor(private readonly curveOf: (day: Day) => DayCurve) {}

  between(from: Moment, to: Moment) {
    return to <= from ? 0 : this.until(to) - this.until(from)
  }

  /** The same rhythm in money. */
  priced(hoursOf: (day: Day) => readonly PricedHours[]) {
    return new Rhythm((day) => {
      const curve = this.curveOf(day)
      const hours = hoursOf(day)
      return (hour) =>
        hours.reduce((worth, { from, to, price }) => {
          return from >= hour ? worth : worth + price * (curve(Math.min(to, hour)) - curve(from))
        }, 0)
    })
  }

  private until(moment: Moment) {
    const day = dayOf(moment)
    const hour = hourOf(moment)
    return this.before(day) + (hour > 0 && day >= FIRST_DAY ? this.curveOf(day)(hour) : 0)
  }

  private before(day: Day) {
    const index = Math.max(0, day - FIRST_DAY)
    while (this.sums.length <= index) {
      const done = this.sums.length - 1
      this.sums.push((this.sums[done] ?? 0) + this.curveOf(FIRST_DAY + done)(24))
    }
    return this.sums[index] ?? 0
  }
}
