import { type Clock, dayAt, HOUR, type Moment, startOf } from './clock'
import { collectedWith, type Device, deviceCount, devicesOf, productionIn } from './devices'
import { between, inTurn, pick, type Roll, rolls } from './random'
import type { Station, System, SystemType } from './stations'

export type Trouble = 'fault' | 'offline' | 'inefficient' | 'hazard'

interface Kind {
  /** Status code of a station in this trouble. */
  station: 3001 | 3002 | 3003 | 4001
  influence: 'genError' | 'commAbnormality' | 'genInefficient' | 'securityRisks'
  /** The kind of trouble as a number, which "2.0" reads. */
  exceptionType: 1 | 2 | 3 | 4
  /** Of its alarms; 0 is the gravest. */
  level: 0 | 1 | 2 | 3
  names: Partial<Record<SystemType, readonly string[]>>
  /** How long it lasts, in hours. */
  hours: readonly [number, number]
}

export const COLLECTOR_LOST = '采集器离线'
export const WEAK_STRING = '组串电流偏低'

/** The gravest for a device first. */
export const troubles: Record<Trouble, Kind> = {
  fault: {
    station: 3001,
    influence: 'genError',
    exceptionType: 1,
    level: 1,
    names: {
      DistributedPV: ['绝缘阻抗低', '直流母线过压', '风扇故障', '电网过压停机'],
      Ess_Station: ['直流母线过压', '风扇故障', '电池过温保护'],
    },
    hours: [56, 100],
  },
  offline: {
    station: 3002,
    influence: 'commAbnormality',
    exceptionType: 4,
    level: 3,
    names: { DistributedPV: ['设备通讯中断', COLLECTOR_LOST], Ess_Station: ['设备通讯中断', COLLECTOR_LOST] },
    hours: [30, 90],
  },
  inefficient: {
    station: 3003,
    influence: 'genInefficient',
    exceptionType: 2,
    level: 2,
    names: { DistributedPV: [WEAK_STRING, '发电效率偏低'], Ess_Station: ['充放电效率偏低'] },
    hours: [56, 140],
  },
  hazard: {
    station: 4001,
    influence: 'securityRisks',
    exceptionType: 3,
    level: 0,
    names: { DistributedPV: ['直流拉弧风险', '接地故障'], Ess_Station: ['柜体温度过高', '接地故障'] },
    hours: [56, 90],
  },
}

/** The troubles take turns, so that there is always one of each. */
const turns: readonly Trouble[] = ['fault', 'offline', 'inefficient', 'hazard', 'offline']

/** Something that is or was wrong with a system. Alarms, notices, status and tasks all tell of it. */
export interface Incident {
  id: string
  trouble: Trouble
  name: string
  system: System
  /** Of an open incident those that are not well again. */
  devices: Device[]
  /** The number of the PV string that gives too little. */
  string?: number
  start: Moment
  end: Moment
}

const FIRST = startOf(dayAt(2025, 1))
/** What began earlier is over. */
export const LONGEST = 140 * HOUR

/** All incidents there were, numbered as they came; each is made when it is asked for. */
export class Incidents {
  private readonly roll: Roll
  private readonly ended = new Map<string, Moment>()
  private readonly systems: System[]
  /** From one to the next. The more stations, the more goes wrong. */
  private readonly interval: number

  constructor(
    seed: number,
    private readonly clock: Clock,
    stations: readonly Station[],
  ) {
    this.roll = rolls(seed, 'incident')
    this.systems = stations
      .flatMap(({ systems }) => systems)
      .filter((system) => system.phase === 'InService' && deviceCount(system) > 0)
    this.interval = (480 / Math.max(1, this.systems.length)) * HOUR
  }

  /** The newest first, back to a moment. */
  *since(moment: Moment, until = this.clock.now()): Generator<Incident> {
    for (let number = Math.floor((until - FIRST) / this.interval); number >= 0; number--) {
      if (this.startOf(number) < moment) return
      const incident = this.find(String(number))
      if (incident) yield incident
    }
  }

  find(id: string): Incident | undefined {
    const number = Number(id)
    const start = this.startOf(number)
    const system = this.systems[Math.floor(this.roll(number, 1) * this.systems.length)]
    if (!system || !(system.since < start && start <= this.clock.now())) return undefined
    const incident = this.incident(number, start, system)
    return incident.devices.length > 0 ? incident : undefined
  }

  /** What is wrong now, with the devices that still suffer from it. */
  open(): Incident[] {
    const now = this.clock.now()
    return [...this.since(now - LONGEST)]
      .filter(({ end }) => end > now)
      .map((incident) => ({
        ...incident,
        devices: incident.devices.filter((device) => this.endFor(incident, device) > now),
      }))
  }

  /** All that troubled a system or a device at some time after a moment. */
  during(moment: Moment, system: System): Incident[] {
    return [...this.since(moment - LONGEST)].filter((incident) => incident.system === system && incident.end > moment)
  }

  /** When a device was or will be well again: some are sooner than the others. */
  endFor({ id, end }: Incident, device: Device) {
    return Math.min(end, this.ended.get(`${id} ${device.id}`) ?? end)
  }

  /** Somebody has put it right: all of it, or one device. It ends with its last device. */
  end(id: string, device?: Device) {
    const now = this.clock.now()
    if (device) this.ended.set(`${id} ${device.id}`, now)
    const incident = this.find(id)
    if (!device || incident?.devices.every((other) => this.endFor(incident, other) <= now)) this.ended.set(id, now)
  }

  private startOf(number: number) {
    return Math.round(FIRST + this.interval * (number + 0.9 * this.roll(number, 0)))
  }

  private incident(number: number, start: Moment, system: System): Incident {
    const share = (subject: number) => this.roll(number, subject)
    const trouble = inTurn(turns, number)
    const { names, hours } = troubles[trouble]
    const id = String(number)
    const name = pick(names[system.type] ?? [], share(3))
    return {
      id,
      trouble,
      name,
      system,
      devices: devicesOf(system, ...this.concerned(system, trouble, name, share)),
      string: name === WEAK_STRING ? 1 + Math.floor(12 * share(6)) : undefined,
      start,
      end: this.ended.get(id) ?? start + between(...hours, share(5)) * HOUR,
    }
  }

  /** The first of the devices in trouble, and the first after them. */
  private concerned(system: System, trouble: Trouble, name: string, share: Roll): readonly [number, number] {
    const count = deviceCount(system)
    const first = Math.floor(share(2) * count)
    const some = 1 + Math.floor(3 * share(4))
    if (name === COLLECTOR_LOST) return collectedWith(first)
    if (trouble !== 'fault') return [first, first + some]
    // Somebody has to make the system's electricity: the last of each kind never fails.
    const failing = count - productionIn(system).length
    const from = Math.floor(share(2) * failing)
    return [from, Math.min(failing, from + Math.min(some, Math.floor(count / 3)))]
  }
}
