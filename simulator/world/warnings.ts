import type { Clock, Moment } from './clock'
import type { Energy } from './energy'
import { type Incident, type Incidents, WEAK_STRING } from './incidents'
import type { Station } from './stations'

/** An early warning: a PV system has begun to make too little of its sun. */
export interface Warning {
  id: string
  incident: Incident
  start: Moment
  end?: Moment
  /** What the system made of the sun in that time, as a fraction. */
  performanceRatio: number
  /** kWh */
  lost: { dust: number; strings: number }
}

/** The shares of a system's electricity that dust and weak strings take. */
const DUST = 0.04
const STRINGS = 0.07

export const isWarning = ({ trouble, system }: Incident) => trouble === 'inefficient' && system.type === 'DistributedPV'

export class Warnings {
  constructor(
    private readonly clock: Clock,
    private readonly energy: Energy,
    private readonly incidents: Incidents,
  ) {}

  /** The newest first, back to a moment. */
  since(stations: readonly Station[], moment: Moment): Warning[] {
    const own = new Set(stations)
    return [...this.incidents.since(moment)]
      .filter((incident) => isWarning(incident) && own.has(incident.system.station))
      .map((incident) => this.warningOf(incident))
  }

  find(id: string, stations: readonly Station[]): Warning | undefined {
    const incident = this.incidents.find(id)
    const isOwn = incident && isWarning(incident) && stations.includes(incident.system.station)
    return isOwn ? this.warningOf(incident) : undefined
  }

  private warningOf(incident: Incident): Warning {
    const { id, name, system, start, end } = incident
    const now = this.clock.now()
    const possible = this.energy.read('generation', [system], { from: start, to: Math.min(now, end) })
    const strings = name === WEAK_STRING ? STRINGS : 0
    return {
      id,
      incident,
      start,
      ...(end <= now ? { end } : {}),
      performanceRatio: system.performance * (1 - DUST - strings),
      lost: { dust: DUST * possible, strings: strings * possible },
    }
  }
}
