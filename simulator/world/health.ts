import type { Span } from './calendar'
import { type Clock, DAY, startOf } from './clock'
import type { Energy } from './energy'
import type { Station, System } from './stations'

export type HealthStatus = 'unableAnalyze' | 'inefficient' | 'good' | 'excellent'

export interface Health {
  status: HealthStatus
  /** Full-power hours of all these days; the limits are those of its region. */
  hours?: number
  lowerLimit: number
  upperLimit: number
  /** The part of the sun that became electricity. */
  performanceRatio?: number
}

const DAYS = 30

/** What an average system makes of the sun, and how far others are from it. */
const USUAL_PERFORMANCE = 0.805
const LOWER = 0.95
const UPPER = 1.04

const gravity: readonly HealthStatus[] = ['inefficient', 'good', 'excellent', 'unableAnalyze']

export const analysedSystems = ({ systems }: Station) =>
  systems.filter(({ type, phase }) => type === 'DistributedPV' && phase === 'InService')

/** How PV systems ran in the last thirty days that are over, compared with others under the same sun. */
export class RunHealth {
  constructor(
    private readonly clock: Clock,
    private readonly energy: Energy,
  ) {}

  get span(): Span {
    const to = startOf(this.clock.today())
    return { from: to - DAYS * DAY, to }
  }

  of(system: System): Health {
    const { span } = this
    const sun = this.energy.sunOver(system.station.place, span)
    const limits = { lowerLimit: LOWER * USUAL_PERFORMANCE * sun, upperLimit: UPPER * USUAL_PERFORMANCE * sun }
    if (system.since > span.from) return { status: 'unableAnalyze', ...limits }
    const hours = this.energy.read('generation', [system], span) / system.capacity
    const status = hours < limits.lowerLimit ? 'inefficient' : hours > limits.upperLimit ? 'excellent' : 'good'
    return { status, hours, ...limits, performanceRatio: hours / sun }
  }

  /** A station is as well as its worst system. */
  ofStation(station: Station): HealthStatus | undefined {
    const found = analysedSystems(station).map((system) => this.of(system).status)
    return gravity.find((status) => found.includes(status))
  }

  inefficient(stations: readonly Station[]) {
    return stations.filter((station) => this.ofStation(station) === 'inefficient')
  }
}
