import type { Span } from './calendar'
import { type Clock, DAY, type Day, HOUR, hourOf, MINUTE, type Moment, startOf } from './clock'
import type { Commands } from './commands'
import {
  allDevicesOf,
  type Device,
  type DeviceType,
  deviceCount,
  devicesOf,
  measuringDevicesOf,
  productionTypes,
} from './devices'
import type { Energy, Meter } from './energy'
import { COLLECTOR_LOST, type Incident, type Incidents, type Trouble, troubles } from './incidents'
import type { Place } from './places'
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

type StatusCode = (typeof deviceStatus)[keyof typeof deviceStatus]

/** How a device is, in the platform's words and codes, and since when. */
export interface DeviceStatus {
  statisticStatus: StatusCode
  runningStatus: number
  communicateStatus: number
  healthStatus: number
  since: Moment
  /** All that is wrong with it, the newest first. */
  incidents: Incident[]
  /** What an inverter can be told now. */
  command?: 'on' | 'off'
}

const runningStatus: Record<StatusCode, number> = {
  [deviceStatus.running]: 36000,
  [deviceStatus.standby]: 24000,
  [deviceStatus.fault]: 12000,
  [deviceStatus.stopped]: 25000,
  [deviceStatus.asleep]: 23031,
  [deviceStatus.offline]: 11000,
  [deviceStatus.abnormal]: 36000,
}

const HEALTHY = 2000
const INEFFICIENT = 2002

/** A sleeping inverter wakes with the sun: there is nothing to switch. */
const canStop: readonly StatusCode[] = [deviceStatus.running, deviceStatus.fault, deviceStatus.abnormal]

/** What a device is while something is wrong or it is switched off. An inefficient one runs all the same. */
const statusIn = {
  offline: deviceStatus.offline,
  stopped: deviceStatus.stopped,
  fault: deviceStatus.fault,
  hazard: deviceStatus.abnormal,
}

/** What is left of the output of a device that suffers from an incident. A single weak string costs an inverter little. */
function outputIn({ trouble, string }: Incident) {
  if (trouble === 'fault') return 0
  if (trouble !== 'inefficient') return 1
  return string ? 0.95 : 0.8
}

function commandFor(status: StatusCode) {
  if (status === deviceStatus.stopped) return 'on'
  return canStop.includes(status) ? 'off' : undefined
}

/** The devices of an incident, and the collector over them when that is what is lost. */
function sufferingFrom({ name, system, devices }: Incident) {
  const collector = name === COLLECTOR_LOST && devices[0]?.parent
  return collector ? [...devices, ...measuringDevicesOf(system).filter(({ id }) => id === collector)] : devices
}

/** A cabinet rests as a whole when something in it fails. */
const unitOf = ({ id, type, parent }: Device) => (type === 'Store_PCS' || type === 'Store_BMS' ? parent : id)

/** The hours of sunrise and sunset. */
function daytime(place: Place, day: Day) {
  const { sunrise, length } = daylight(place, day)
  return [sunrise, sunrise + length] as const
}

/** How stations and their devices are right now. Whatever is wrong with them follows from the open incidents. */
export class Condition {
  constructor(
    private readonly clock: Clock,
    private readonly energy: Energy,
    private readonly incidents: Incidents,
    private readonly commands: Commands,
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

  /** How stations run; one that is still being built does not. */
  runStateOf(stations: readonly Station[]): (station: Station) => 'normal' | 'offline' | 'abnormal' | undefined {
    const statusOf = this.statusOf(stations)
    return (station) => {
      if (!station.systems.some((system) => this.isInOperation(system))) return undefined
      const status = statusOf(station)
      if (status.includes(NORMAL)) return 'normal'
      return status.every((code) => code === troubles.offline.station) ? 'offline' : 'abnormal'
    }
  }

  /** The devices of these types that are in operation; unless told otherwise all. */
  devicesOf(systems: readonly System[], types?: readonly DeviceType[]): Device[] {
    const devices = systems.filter((system) => this.isInOperation(system)).flatMap(allDevicesOf)
    return types ? devices.filter(({ type }) => types.includes(type)) : devices
  }

  /** How each device is. Ask once for all that an answer tells of. */
  deviceStatus(): (device: Device) => DeviceStatus {
    const suffered = new Map<string, Incident[]>()
    for (const incident of this.incidents.open())
      for (const { id } of sufferingFrom(incident)) suffered.set(id, [...(suffered.get(id) ?? []), incident])
    const usual = this.usualStatus()
    return (device) => {
      const incidents = suffered.get(device.id) ?? []
      const [status, since] = this.unusualStatus(device, incidents) ?? usual(device)
      const isSuffering = (trouble: Trouble) => incidents.some((incident) => incident.trouble === trouble)
      return {
        statisticStatus: status,
        runningStatus: runningStatus[status],
        communicateStatus: isSuffering('offline') ? deviceStatus.offline : deviceStatus.running,
        healthStatus: isSuffering('inefficient') ? INEFFICIENT : HEALTHY,
        since,
        incidents,
        command: device.type === 'Inverter' ? commandFor(status) : undefined,
      }
    }
  }

  /** Devices by status code; unless told otherwise the production devices. */
  countDevices(stations: readonly Station[], types: readonly DeviceType[] = productionTypes): Map<number, number> {
    const counts = new Map<number, number>(Object.values(deviceStatus).map((code) => [code, 0]))
    const add = (code: number, count: number) => counts.set(code, (counts.get(code) ?? 0) + count)
    const systems = new Set(
      stations.flatMap((station) => station.systems).filter((system) => this.isInOperation(system)),
    )
    const usual = this.usualStatus()
    for (const system of systems) for (const type of types) add(usual({ system, type })[0], deviceCount(system, type))

    // Few are not as usual: only these are looked at one by one.
    const statusOf = this.deviceStatus()
    for (const device of this.unusualDevices())
      if (systems.has(device.system) && types.includes(device.type)) {
        add(usual(device)[0], -1)
        add(statusOf(device).statisticStatus, 1)
      }
    return counts
  }

  /** W that a device gave at each of these moments. All that make a system's electricity share it. */
  powerOf(device: Device, moments: readonly Moment[] = [this.clock.now()]): number[] {
    const shareAt = this.shareOf(device, Math.min(...moments))
    return moments.map((moment) => {
      const share = shareAt(moment)
      return share && share * this.energy.power(device.system, moment)
    })
  }

  /** What a device had of a meter of its system in a span. */
  energyOf(meter: Meter, device: Device, { from, to }: Span): number {
    const { system } = device
    const shareAt = this.shareOf(device, from)
    const changes = [
      ...this.commands.stopsIn(system).flatMap((stop) => [stop.from, stop.to]),
      ...this.lossesSince(from, system).flatMap((loss) => [
        loss.start,
        ...loss.devices.map((weakened) => this.incidents.endFor(loss, weakened)),
      ]),
    ]
    const starts = [from, ...changes.filter((moment) => from < moment && moment < to).sort((one, other) => one - other)]
    return starts.reduce((sum, start, index) => {
      const span = { from: start, to: starts[index + 1] ?? to }
      return sum + shareAt(start) * this.energy.read(meter, [system], span)
    }, 0)
  }

  /** The part of its system's electricity that a device makes or moves: it shares it with the others of its type. */
  private shareOf({ id, type, system }: Device, since: Moment): (moment: Moment) => number {
    const losses = this.lossesSince(since, system)
    const peers = devicesOf(system).filter((device) => device.type === type)
    const outputOf = (one: Device, moment: Moment) =>
      this.commands.stopOf(one, moment)
        ? 0
        : losses
            .filter(
              (loss) =>
                loss.start <= moment &&
                loss.devices.some(
                  (device) => unitOf(device) === unitOf(one) && moment < this.incidents.endFor(loss, device),
                ),
            )
            .reduce((output, loss) => output * outputIn(loss), 1)
    return (moment) => {
      const outputs = new Map(peers.map((peer) => [peer.id, outputOf(peer, moment)]))
      const own = outputs.get(id)
      return own ? own / [...outputs.values()].reduce((sum, output) => sum + output, 0) : 0
    }
  }

  private lossesSince(moment: Moment, system: System) {
    return this.incidents.during(moment, system).filter((incident) => outputIn(incident) < 1)
  }

  private unusualDevices(): Iterable<Device> {
    const devices = [...this.incidents.open().flatMap(sufferingFrom), ...this.commands.stopped()]
    return new Map(devices.map((device) => [device.id, device])).values()
  }

  private unusualStatus(device: Device, incidents: readonly Incident[]): [StatusCode, Moment] | undefined {
    for (const trouble of ['offline', 'stopped', 'fault', 'hazard'] as const) {
      const cause =
        trouble === 'stopped'
          ? this.commands.stopOf(device)?.from
          : incidents.find((incident) => incident.trouble === trouble)?.start
      if (cause !== undefined) return [statusIn[trouble], cause]
    }
    return undefined
  }

  /** Inverters sleep at night, storage stands by between its charges, and whatever measures never rests. */
  private usualStatus(): (device: Pick<Device, 'type' | 'system'>) => [StatusCode, Moment] {
    const known = new Map<string, [StatusCode, Moment]>()
    return ({ type, system }) => {
      if (!productionTypes.some((one) => one === type)) return [deviceStatus.running, system.since]
      const { place } = system.station
      const key = `${system.type} ${place.code}`
      const status = known.get(key) ?? (type === 'Inverter' ? this.underTheSun(place) : this.atWork(place))
      known.set(key, status)
      return status
    }
  }

  private underTheSun(place: Place): [StatusCode, Moment] {
    const today = this.clock.today()
    const hour = hourOf(this.clock.now())
    const [sunrise, sunset] = daytime(place, today)
    if (hour < sunrise) return [deviceStatus.asleep, startOf(today - 1) + daytime(place, today - 1)[1] * HOUR]
    if (hour < sunset) return [deviceStatus.running, startOf(today) + sunrise * HOUR]
    return [deviceStatus.asleep, startOf(today) + sunset * HOUR]
  }

  private atWork(place: Place): [StatusCode, Moment] {
    const works = (moment: Moment) => this.energy.storageWorks(place, { from: moment - 5 * MINUTE, to: moment })
    const now = this.clock.now()
    const isWorking = works(now)
    let since = now - (now % (30 * MINUTE))
    while (now - since < DAY && works(since) === isWorking) since -= 30 * MINUTE
    return [isWorking ? deviceStatus.running : deviceStatus.standby, since]
  }

  private isInOperation({ since }: System) {
    return since <= this.clock.now()
  }
}
