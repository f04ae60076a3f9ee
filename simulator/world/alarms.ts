import { causes } from './causes'
import { type Clock, DAY, type Moment } from './clock'
import type { Device } from './devices'
import { type Incident, type Incidents, LONGEST, troubles } from './incidents'
import type { Station } from './stations'
import type { Tasks } from './tasks'

/** What an incident means for one of its devices. */
export interface Alarm {
  /** That of the incident for its first device; for the others a number follows. */
  id: string
  incident: Incident
  device: Device
  /** 0 is the gravest. */
  level: 0 | 1 | 2 | 3
  cause: string
  solution: string
  start: Moment
  /** When the device was well again. */
  end?: Moment
  /** How it ended. */
  remark?: string
  /** Somebody is to see to it. */
  isTask: boolean
}

/** So long alarms are kept. */
const KEPT = 90 * DAY

const RECOVERED = '设备恢复正常，告警自动解除'

/** The alarm of an incident for one of its devices. */
export const alarmId = (incidentId: string, index: number) => (index === 0 ? incidentId : `${incidentId}-${index}`)

/** Notifications, and the tasks made from them, name an alarm by its id and the month in which it began. */
const withoutMonth = (id: string) => id.replace(/-\d{6}$/, '')

export class Alarms {
  private readonly remarks = new Map<string, string>()

  constructor(
    private readonly clock: Clock,
    private readonly incidents: Incidents,
    private readonly tasks: Tasks,
  ) {}

  /** The newest first, back to a moment: those that last and those that are over. */
  since(stations: readonly Station[], moment = this.clock.now() - KEPT): Alarm[] {
    const own = new Set(stations)
    const incidents = [...this.incidents.since(moment)].filter(({ system }) => own.has(system.station))
    return this.alarmsOf(incidents)
  }

  /** The newest first. */
  lasting(stations: readonly Station[]): Alarm[] {
    return this.since(stations, this.clock.now() - LONGEST).filter(({ end }) => end === undefined)
  }

  find(id: string, stations: readonly Station[]): Alarm | undefined {
    const [incidentId = '', position = 0] = withoutMonth(id).split('-')
    const incident = this.incidents.find(incidentId)
    if (!incident || !stations.includes(incident.system.station)) return undefined
    return this.alarmsOf([incident])[Number(position)]
  }

  /** One for each of its devices. */
  of = (incident: Incident): Alarm[] => this.alarmsOf([incident])

  /** Puts the devices right; with its last alarm an incident is over everywhere. */
  relieve(alarms: readonly Alarm[], remark: string) {
    for (const { id, incident, device, end } of alarms) {
      if (end !== undefined) continue
      this.remarks.set(id, remark)
      this.incidents.end(incident.id, device)
    }
  }

  private alarmsOf(incidents: readonly Incident[]): Alarm[] {
    const now = this.clock.now()
    const { tasks } = this
    return incidents.flatMap((incident) =>
      incident.devices.map((device, index) => {
        const id = alarmId(incident.id, index)
        const end = this.incidents.endFor(incident, device)
        return {
          id,
          incident,
          device,
          level: troubles[incident.trouble].level,
          ...(causes[incident.name] ?? { cause: '', solution: '' }),
          start: incident.start,
          ...(end <= now ? { end, remark: this.remarks.get(id) ?? RECOVERED } : {}),
          get isTask() {
            const named = tasks.about(incident).flatMap(({ alarmIds, warningIds }) => [...alarmIds, ...warningIds])
            return named.some((name) => withoutMonth(name) === id)
          },
        }
      }),
    )
  }
}
