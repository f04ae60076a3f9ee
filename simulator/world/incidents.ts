import { type Clock, dayAt, HOUR, type Moment, startOf } from './clock'
import { type Device, deviceCount, devicesOf } from './devices'
import { between, inTurn, pick, type Roll, rolls } from './random'
import type { Station, System } from './stations'

export type Trouble = 'fault' | 'offline' | 'inefficient' | 'hazard'

interface Kind {
  /** Status codes of a station and of a device in this trouble. */
  station: 3001 | 3002 | 3003 | 4001
  device: 1002 | 1005 | 1011
  influence: 'genError' | 'commAbnormality' | 'genInefficient' | 'securityRisks'
  names: readonly string[]
  /** How long it lasts, in hours. */
  hours: readonly [number, number]
}

/** The gravest for a device first. */
export const troubles: Record<Trouble, Kind> = {
  fault: {
    station: 3001,
    device: 1002,
    influence: 'genError',
    names: ['绝缘阻抗低', '直流母线过压', '风扇故障', '电网过压停机'],
    hours: [56, 100],
  },
  offline: {
    station: 3002,
    device: 1005,
    influence: 'commAbnormality',
    names: ['设备通讯中断', '采集器离线'],
    hours: [30, 90],
  },
  inefficient: {
    station: 3003,
    device: 1011,
    influence: 'genInefficient',
    names: ['组串电流偏低', '发电效率偏低', '充放电效率偏低'],
    hours: [56, 140],
  },
  hazard: {
    station: 4001,
    device: 1011,
    influence: 'securityRisks',
    names: ['直流拉弧风险', '接地故障', '柜体温度过高'],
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
  devices: Device[]
  start: Moment
  end: Moment
}

const FIRST = startOf(dayAt(2025, 1))
const LONGEST = 140 * HOUR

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
  *since(moment: Moment): Generator<Incident> {
    const now = this.clock.now()
    for (let number = Math.floor((now - FIRST) / this.interval); number >= 0; number--) {
      const start = Math.round(FIRST + this.interval * (number + 0.9 * this.roll(number, 0)))
      if (start < moment) return
      const system = this.systems[Math.floor(this.roll(number, 1) * this.systems.length)]
      if (system && system.since < start && start <= now) yield this.incident(number, start, system)
    }
  }

  open(): Incident[] {
    const now = this.clock.now()
    return [...this.since(now - LONGEST)].filter(({ end }) => end > now)
  }

  /** Somebody has put it right. */
  end(id: string) {
    this.ended.set(id, this.clock.now())
  }

  private incident(number: number, start: Moment, system: System): Incident {
    const share = (subject: number) => this.roll(number, subject)
    const trouble = inTurn(turns, number)
    const { names, hours } = troubles[trouble]
    const first = Math.floor(share(2) * deviceCount(system))
    const id = String(number)
    return {
      id,
      trouble,
      name: pick(names, share(3)),
      system,
      devices: devicesOf(system, first, first + 1 + Math.floor(3 * share(4))),
      start,
      end: this.ended.get(id) ?? start + between(...hours, share(5)) * HOUR,
    }
  }
}
