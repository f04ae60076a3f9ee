import { taskStatus } from '../../src/utils/codes/taskStatus'
import { type Clock, DAY, dateText, dayOf, type Moment } from './clock'
import type { People } from './people'
import type { Station } from './stations'
import { devicesAt, type Task, type Tasks } from './tasks'

/** What people write into a log, by the names under which the app sends it. */
export interface LogForm {
  maintainType: number
  startDate: string
  endDate?: string
  maintainDesc: string
  resolved?: boolean
  resolvedDesc?: string
  deviceSimpleInfoList?: { code: string; name: string }[]
  pictureKeyList: string[]
}

/** A record of work that was done at a station. */
export interface Log extends LogForm {
  id: string
  station: Station
  /** By name, as the platform keeps it. */
  creator: string
  created: Moment
}

/** The types of logs, in the order in which the app offers them. */
export const logTypes: Record<number, string> = {
  100: '故障检修',
  110: '告警',
  200: '设备更换',
  300: '设备清洗',
  400: '定期巡检',
  410: '安全巡检',
  500: '其他',
}

/** The type of log that a finished task leaves. */
const typeAfter: Record<number, number> = { 10: 100, 30: 400, 40: 410, 50: 300, 60: 200 }

/** Finished tasks leave logs for so long. */
const KEPT = 90 * DAY

/** The logs that finished tasks left, and over them those that people write. */
export class Logs {
  private readonly written = new Map<string, Log>()
  private readonly deleted = new Set<string>()
  private count = 0

  constructor(
    private readonly tasks: Tasks,
    private readonly people: People,
    private readonly clock: Clock,
  ) {}

  /** The newest first. */
  of(stations: readonly Station[]): Log[] {
    const done = this.tasks
      .of(stations, this.clock.now() - KEPT)
      .filter(({ status, taskType }) => status === taskStatus.completed && taskType !== 80)
    const own = new Set(stations)
    return [...done.map((task) => this.after(task)).filter(({ id }) => !this.written.has(id)), ...this.written.values()]
      .filter(({ id, station }) => own.has(station) && !this.deleted.has(id))
      .sort((one, other) => other.created - one.created)
  }

  add(creator: string, station: Station, form: LogForm): Log {
    this.count += 1
    const log = { ...form, id: `5${this.count}`, station, creator, created: this.clock.now() }
    this.written.set(log.id, log)
    return log
  }

  /** Writes the given fields over a log; what is not given stays, new pictures are added. */
  change(log: Log, form: Partial<LogForm>, newPictures: readonly string[] = []): Log {
    const given = Object.fromEntries(Object.entries(form).filter(([, value]) => value !== undefined))
    const changed: Log = { ...log, ...given }
    changed.pictureKeyList = [...changed.pictureKeyList, ...newPictures]
    this.written.set(log.id, changed)
    return changed
  }

  delete(id: string) {
    this.deleted.add(id)
  }

  private after(task: Task): Log {
    const { id, taskType, system, created, completed, initiateRemark = '', processRemark, processFiles } = task
    const isRepair = taskType === 10
    return {
      id: `5${id}`,
      station: system.station,
      creator: this.people.byId(task.processUserId)?.name ?? '',
      created: completed,
      maintainType: typeAfter[taskType] ?? 500,
      startDate: dateText(dayOf(created)),
      endDate: dateText(dayOf(completed)),
      maintainDesc: initiateRemark,
      ...(isRepair && {
        resolved: true,
        resolvedDesc: processRemark,
        deviceSimpleInfoList: devicesAt(task).map(({ code, name }) => ({ code, name })),
      }),
      pictureKeyList: processFiles.map(({ key }) => key),
    }
  }
}
