import type { Alarm, Alarms } from './alarms'
import { type Bulletin, bulletins } from './bulletins'
import { type Clock, DAY, type Moment } from './clock'
import type { Incident, Incidents } from './incidents'
import type { Account } from './people'
import type { Station } from './stations'
import type { Task, Tasks } from './tasks'
import type { Warning, Warnings } from './warnings'

/** What each kind of notice tells of: of a station in trouble, of one of its devices, … */
interface Subjects {
  alarm: Incident
  deviceAlarm: Alarm
  warning: Warning
  todo: Task
  system: Bulletin
}

export type Category = keyof Subjects

export interface Notice<Kind extends Category = Category> {
  id: string
  about: Subjects[Kind]
  moment: Moment
  isUnread: boolean
}

/** So long notices are kept. */
const KEPT = 30 * DAY

/** Older ones count as read. */
const FRESH: Record<Category, number> = {
  alarm: 2 * DAY,
  deviceAlarm: 2 * DAY,
  warning: 7 * DAY,
  todo: 2 * DAY,
  system: 30 * DAY,
}

/** What the platform tells each of its users, and what they have read of it. */
export class Notices {
  private readonly read = new Set<string>()
  private readonly cleared = new Map<string, Moment>()

  constructor(
    private readonly clock: Clock,
    private readonly incidents: Incidents,
    private readonly alarms: Alarms,
    private readonly warnings: Warnings,
    private readonly tasks: Tasks,
  ) {}

  /** The newest first. */
  of<Kind extends Category>(account: Account, stations: readonly Station[], category: Kind): Notice<Kind>[] {
    const { id: user } = account
    const cleared = this.cleared.get(`${user} ${category}`) ?? 0
    const unreadSince = Math.max(cleared, this.clock.now() - FRESH[category])
    return this.subjects(account, stations)
      [category]()
      .map(([about, moment]) => {
        const id = `${category}-${about.id}`
        return { id, about, moment, isUnread: moment > unreadSince && !this.read.has(`${user} ${id}`) }
      })
  }

  markRead({ id }: Account, noticeId: string) {
    this.read.add(`${id} ${noticeId}`)
  }

  clear({ id }: Account, category: Category) {
    this.cleared.set(`${id} ${category}`, this.clock.now())
  }

  private subjects(
    { id }: Account,
    stations: readonly Station[],
  ): { [Kind in Category]: () => [about: Subjects[Kind], moment: Moment][] } {
    const since = this.clock.now() - KEPT
    const own = new Set(stations)
    return {
      alarm: () =>
        [...this.incidents.since(since)].flatMap((incident) =>
          own.has(incident.system.station) ? [[incident, incident.start]] : [],
        ),
      deviceAlarm: () => this.alarms.since(stations, since).map((alarm) => [alarm, alarm.start]),
      warning: () => this.warnings.since(stations, since).map((warning) => [warning, warning.start]),
      todo: () =>
        this.tasks
          .of(stations, since)
          .flatMap((task) => ([task.initiateUserId, task.processUserId].includes(id) ? [[task, task.created]] : [])),
      system: () => bulletins(this.clock).map((bulletin) => [bulletin, bulletin.sent]),
    }
  }
}
