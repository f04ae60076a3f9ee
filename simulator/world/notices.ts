import { type Clock, DAY } from './clock'
import type { Incident, Incidents } from './incidents'
import type { Account } from './people'
import type { Station } from './stations'

/** Older notices count as read. */
const FRESH = 2 * DAY

/** What the platform tells its users about incidents, and what they have read of it. */
export class Notices {
  private readonly read = new Set<string>()

  constructor(
    private readonly clock: Clock,
    private readonly incidents: Incidents,
  ) {}

  /** The newest first. */
  unread({ id }: Account, stations: readonly Station[]): Incident[] {
    const own = new Set(stations)
    return [...this.incidents.since(this.clock.now() - FRESH)].filter(
      (incident) => own.has(incident.system.station) && !this.read.has(`${id} ${incident.id}`),
    )
  }

  markRead({ id }: Account, incidentId: string) {
    this.read.add(`${id} ${incidentId}`)
  }
}
