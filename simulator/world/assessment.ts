import { type Span, spanAround } from './calendar'
import { type Clock, DAY, dateOf, dayAt, dayOf, type Moment, startOf } from './clock'
import type { Energy } from './energy'
import type { Station, System } from './stations'

/** How much was generated of what is guaranteed for a whole span. It counts the days that are over. */
export interface Progress {
  /** kWh */
  generated: number
  guaranteed: number
  elapsedDays: number
  totalDays: number
}

const isGuaranteed = ({ type, phase, station }: System) =>
  type === 'DistributedPV' && phase === 'InService' && station.index % 8 !== 5

export const guaranteedSystems = ({ systems }: Station) => systems.filter(isGuaranteed)

const isBehind = ({ generated, guaranteed, elapsedDays, totalDays }: Progress) =>
  generated * totalDays < guaranteed * elapsedDays

/** How PV systems do against what was guaranteed for them. */
export class Assessment {
  constructor(
    private readonly clock: Clock,
    private readonly energy: Energy,
  ) {}

  get month(): Span {
    return spanAround(this.clock.today(), 'month')
  }

  /** The twelve months since the start of operation, or since its last anniversary. */
  periodOf({ since }: System): Span {
    const today = dateOf(this.clock.today())
    const { month, date } = dateOf(dayOf(since))
    const anniversary = (year: number) => startOf(dayAt(year, month, date))
    const year = anniversary(today.year) > this.clock.now() ? today.year - 1 : today.year
    return { from: anniversary(year), to: anniversary(year + 1) }
  }

  progress(systems: readonly System[], span = this.month): Progress {
    const until = Math.min(span.to, startOf(this.clock.today()))
    // For the days before the first of operation nothing is guaranteed.
    const from = Math.max(span.from, Math.min(...systems.map(({ since }) => since)))
    const daysUntil = (end: Moment) => Math.max(0, Math.round((end - from) / DAY))
    return {
      generated: this.energy.read('generation', systems, { ...span, to: until }),
      guaranteed: this.energy.read('guaranteed', systems, span),
      elapsedDays: daysUntil(until),
      totalDays: daysUntil(span.to),
    }
  }

  /** The systems that had fallen behind the calendar of this month when today began. */
  systemsBehind(stations: readonly Station[]) {
    return stations.flatMap(guaranteedSystems).filter((system) => isBehind(this.progress([system])))
  }

  /** The same by stations: two systems may make up for each other. */
  behind(stations: readonly Station[]) {
    return stations.filter((station) => {
      const systems = guaranteedSystems(station)
      return systems.length > 0 && isBehind(this.progress(systems))
    })
  }
}
