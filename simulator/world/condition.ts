import { type Clock, hourOf, MINUTE } from './clock'
import { deviceCount } from './devices'
import type { Energy } from './energy'
import { type Incident, type Incidents, troubles } from './incidents'
import { daylight } from './sky'
import type { Station, System } from './stations'

const NORMAL = 5000

/** Device status codes of the platform. */
export const deviceStatus = {
  running: 1000,
  standby: 1001,
  fault: 1002,
  stopped: 1003,
  asleep: 1004,
  offline: 1005,
  abnormal: 1011,
} as const

/** How stations and their devices are right now. Whatever is wrong with them follows from the open incidents. */
export class Condition {
  constructor(
    private readonly clock: Clock,
    private readonly energy: Energy,
    private readonly incidents: Incidents,
  ) {}

  /** Open incidents of these stations, one for each system and trouble. */
  troublesOf(stations: readonly Station[]): Incident[] {
    const ids = new Set(stations.map(({ id }) => id))
    const found = new Map<string, Incident>()
    for (const incident of this.incidents.open())
      if (ids.has(incident.system.station.id)) found.set(`${incident.trouble} ${incident.system.id}`, incident)
    return [...found.values()]
  }

  /** What is wrong with a station or with a system of it, as status codes, or that nothing is. */
  statusOf(stations: readonly Station[]): (subject: Station | System) => number[] {
    const codes = new Map<Station | System, Set<number>>()
    for (const { trouble, system } of this.troublesOf(stations))
      for (const subject of [system, system.station])
        codes.set(subject, (codes.get(subject) ?? new Set()).add(troubles[trouble].station))
    return (subject) => [...(codes.get(subject) ?? [NORMAL])]
  }

  /** Production devices by status code. */
  countDevices(stations: readonly Station[]): Map<number, number> {
    const counts = new Map<number, number>(Object.values(deviceStatus).map((code) => [code, 0]))
    const add = (code: number, count: number) => counts.set(code, (counts.get(code) ?? 0) + count)
    for (const { systems } of stations)
      for (const system of systems) if (system.since <= this.clock.now()) add(this.usual(system), deviceCount(system))

    const open = this.troublesOf(stations)
    const counted = new Set<string>()
    for (const [trouble, { device }] of Object.entries(troubles))
      for (const { id, system } of open.flatMap((incident) => (incident.trouble === trouble ? incident.devices : []))) {
        if (counted.has(id)) continue
        counted.add(id)
        add(this.usual(system), -1)
        add(device, 1)
      }
    return counts
  }

  /** Inverters sleep at night, storage stands by between its charges. */
  private usual({ type, station: { place } }: System) {
    const now = this.clock.now()
    if (type === 'Ess_Station')
      return this.energy.storageWorks(place, { from: now - 5 * MINUTE, to: now })
        ? deviceStatus.running
        : deviceStatus.standby
    const { sunrise, length } = daylight(place, this.clock.today())
    const passed = hourOf(now) - sunrise
    return passed > 0 && passed < length ? deviceStatus.running : deviceStatus.asleep
  }
}
