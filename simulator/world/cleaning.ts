import { type Clock, type Day, dayOf, startOf } from './clock'
import type { Energy } from './energy'
import { type Roll, rolls } from './random'
import { capacityOf, type Station } from './stations'

export interface Cleaning {
  day: Day
  /** Large stations take several. */
  lastDay: Day
  /** 元 */
  cost: number
  /** 元 that the clean modules have earned more, up to yesterday. */
  gain: number
  paybackDays?: number
}

export interface CleaningAdvice {
  code: 'near_clean' | 'recent_clean' | 'pass_clean'
  latest?: Cleaning
  next: Day
  nextCost: number
  nextPaybackDays?: number
}

/** Days from one cleaning to the next, and how long the last one is still news. */
const CYCLE = 160
const RECENT = 30

/** 元 for a kWp, and the part of the profit that dust takes. */
const PRICE = 3.5
export const DUST = 0.05

/** kWp that are cleaned in a day. */
const PACE = 2000

export class Cleanings {
  private readonly roll: Roll
  private readonly added = new Map<string, Day[]>()

  constructor(
    seed: number,
    private readonly clock: Clock,
    private readonly energy: Energy,
  ) {
    this.roll = rolls(seed, 'cleaning')
  }

  /** Somebody has cleaned the modules today. */
  add({ id }: Station) {
    this.added.set(id, [...(this.added.get(id) ?? []), this.clock.today()])
  }

  /** The newest first. */
  of(station: Station): Cleaning[] {
    const days = [...this.plannedDays(station), ...(this.added.get(station.id) ?? [])]
    return days.map((day, index) => this.cleaning(station, day, days[index + 1])).reverse()
  }

  /** Without PV in service there is nothing to clean. */
  adviceFor(station: Station): CleaningAdvice | undefined {
    if (capacityOf(station.systems, 'DistributedPV') === 0) return undefined
    const today = this.clock.today()
    const [latest] = this.of(station)
    const next = this.nextAfter(station, latest)
    const nextCost = this.costOf(station)
    const daily = this.dailyGain(station, today - RECENT, today)
    const isRecent = latest && today - latest.day <= RECENT
    return {
      code: isRecent ? 'recent_clean' : next > today ? 'near_clean' : 'pass_clean',
      latest,
      next,
      nextCost,
      nextPaybackDays: daily && nextCost / daily,
    }
  }

  /** When the modules ought to have been cleaned before a day, and were not. */
  overdueAt(station: Station, day: Day): Day | undefined {
    const next = this.nextAfter(
      station,
      this.of(station).find((cleaning) => cleaning.day < day),
    )
    return next < day ? next : undefined
  }

  private nextAfter(station: Station, latest?: Cleaning): Day {
    return (latest?.day ?? this.firstDay(station)) + CYCLE
  }

  private cleaning(station: Station, day: Day, next = this.clock.today()): Cleaning {
    const cost = this.costOf(station)
    const daily = this.dailyGain(station, day, next)
    const length = Math.floor(capacityOf(station.systems, 'DistributedPV') / PACE)
    return {
      day,
      lastDay: Math.min(day + length, this.clock.today()),
      cost,
      gain: (daily ?? 0) * (next - day),
      paybackDays: daily && cost / daily,
    }
  }

  private costOf({ systems }: Station) {
    return Math.round(PRICE * capacityOf(systems, 'DistributedPV'))
  }

  private dailyGain({ systems }: Station, from: Day, to: Day) {
    const profit = this.energy.tag('profitTotalPVTenant', systems, { from: startOf(from), to: startOf(to) })
    return profit > 0 ? (DUST * profit) / (to - from) : undefined
  }

  private firstDay({ systems }: Station) {
    return dayOf(Math.min(...systems.filter(({ type }) => type === 'DistributedPV').map(({ since }) => since)))
  }

  /** Each comes a little late; the oldest first. */
  private plannedDays(station: Station): Day[] {
    const days: Day[] = []
    const first = this.firstDay(station)
    if (!Number.isFinite(first)) return days
    for (let day = first; ; ) {
      day += CYCLE + Math.floor(40 * this.roll(station.index, days.length))
      if (day >= this.clock.today()) return days
      days.push(day)
    }
  }
}
