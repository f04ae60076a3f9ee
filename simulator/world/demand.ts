import type { Day } from './clock'
import type { Place } from './places'
import { between, type Roll, rolls } from './random'
import type { DayCurve } from './rhythm'

type Points = readonly (readonly [hour: number, power: number])[]

/** The share of a day's sum that has come in by an hour, when the power runs straight from point to point. */
function shares(points: Points) {
  const until = (limit: number) => {
    let sum = 0
    let [from, power] = points[0] ?? [0, 0]
    for (const [to, next] of points) {
      if (from >= limit) break
      const end = Math.min(to, limit)
      const atEnd = to === from ? next : power + ((next - power) * (end - from)) / (to - from)
      sum += ((power + atEnd) / 2) * (end - from)
      from = to
      power = next
    }
    return sum
  }
  const hours = Array.from({ length: 25 }, (_, hour) => until(hour) / until(24))
  return (hour: number) => hours[hour] ?? until(hour) / until(24)
}

const working = shares([
  [0, 0.36],
  [6, 0.4],
  [8.5, 0.96],
  [11.5, 1],
  [12.5, 0.78],
  [13.5, 0.98],
  [17, 0.94],
  [19, 0.66],
  [22, 0.5],
  [24, 0.36],
])

/** Storage charges while electricity is cheap, at night and at noon, … */
const charging = shares([
  [0, 0],
  [0.5, 1],
  [4.5, 1],
  [5, 0],
  [11, 0],
  [11.1, 2.25],
  [12.9, 2.25],
  [13, 0],
  [24, 0],
])

/** … and gives it back while it is dear. */
const discharging = shares([
  [0, 0],
  [9, 0],
  [9.1, 2.3],
  [10.9, 2.3],
  [11, 0],
  [17.5, 0],
  [18, 1.6],
  [20.5, 1.6],
  [21, 0],
  [24, 0],
])

/** Day 0 was a Thursday. */
const weekday = (day: Day) => (day + 4) % 7

/** How businesses use electricity: less at the weekend, and never twice the same. */
export class Demand {
  private readonly roll: Roll

  constructor(seed: number) {
    this.roll = rolls(seed, 'demand')
  }

  /** Working days' worth of consumption. */
  work(place: Place, day: Day): DayCurve {
    const whole = this.ofDay(place, day, [0.5, 1, 1, 1, 1, 0.98, 0.76])
    return (hour) => whole * working(hour)
  }

  /** The share of the sun's electricity that finds a use where it is made. */
  use(place: Place, day: Day) {
    return this.ofDay(place, day, [0.68, 0.94, 0.94, 0.94, 0.94, 0.93, 0.84])
  }

  /** Full charges of a storage. */
  charging(place: Place, day: Day): DayCurve {
    const cycles = this.cycles(place, day)
    return (hour) => cycles * charging(hour)
  }

  discharging(place: Place, day: Day): DayCurve {
    const cycles = this.cycles(place, day)
    return (hour) => cycles * discharging(hour)
  }

  private cycles(place: Place, day: Day) {
    return this.ofDay(place, day, [1.35, 1.8, 1.8, 1.8, 1.8, 1.8, 1.6])
  }

  private ofDay({ code }: Place, day: Day, week: readonly number[]) {
    return (week[weekday(day)] ?? 1) * between(0.95, 1.05, this.roll(code, day))
  }
}
