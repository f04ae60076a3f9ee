import { type Clock, DAY, HOUR, type Moment } from './clock'
import type { Incident, Incidents } from './incidents'
import { between, type Roll, rolls } from './random'
import type { Station } from './stations'

export const taskStatus = {
  overdueNotReceived: 10,
  overdueNotCompleted: 20,
  pending: 30,
  processing: 40,
  completed: 50,
} as const

export type TaskStatus = (typeof taskStatus)[keyof typeof taskStatus]

/** A maintenance task: most incidents make one, and its end puts the incident right. */
export interface Task {
  id: string
  incident: Incident
  status: TaskStatus
  created: Moment
  received: Moment
  due: Moment
}

/** Whoever maintains a station has a day to receive a task and three to finish it. */
const TO_RECEIVE = DAY
const TO_FINISH = 3 * DAY

export class Tasks {
  private readonly roll: Roll

  constructor(
    seed: number,
    private readonly clock: Clock,
    private readonly incidents: Incidents,
  ) {
    this.roll = rolls(seed, 'task')
  }

  /** The newest first, back to a moment. */
  since(moment: Moment): Task[] {
    return [...this.incidents.since(moment)].flatMap((incident) => {
      const share = (subject: number) => this.roll(Number(incident.id), subject)
      if (share(0) > 0.8) return []
      const created = incident.start + HOUR / 2
      const received = between(created, incident.end, 0.9 * share(1))
      const times = { created, received, due: created + TO_FINISH }
      return [{ id: `7${incident.id}`, incident, status: this.status(incident, times), ...times }]
    })
  }

  /** The tasks for these stations. */
  of(stations: readonly Station[], since: Moment) {
    const own = new Set(stations)
    return this.since(since).filter(({ incident }) => own.has(incident.system.station))
  }

  private status({ end }: Incident, { created, received, due }: Pick<Task, 'created' | 'received' | 'due'>) {
    const now = this.clock.now()
    if (now >= end) return taskStatus.completed
    if (now >= received) return now > due ? taskStatus.overdueNotCompleted : taskStatus.processing
    return now > created + TO_RECEIVE ? taskStatus.overdueNotReceived : taskStatus.pending
  }
}
