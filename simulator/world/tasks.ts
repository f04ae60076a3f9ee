import { importanceOf } from '../../src/utils/codes/alarm'
import { type TaskStatus, taskStatus } from '../../src/utils/codes/taskStatus'
import { alarmId } from './alarms'
import { type Clock, DAY, type Day, dayAt, dayOf, HOUR, type Moment, startOf } from './clock'
import { allDevicesOf, devicesOf } from './devices'
import { type Incident, type Incidents, troubles } from './incidents'
import type { Account } from './people'
import { between, inTurn, type Roll, rolls } from './random'
import type { Station, System } from './stations'
import { isWarning } from './warnings'

/** A picture of a task, kept among the files. */
export interface TaskFile {
  key: string
  isAddWatermark: boolean
}

/** What people write into a task, by the names under which the app sends it. */
export interface TaskForm {
  taskType: number
  taskSource: number
  /** 10 devices chosen by hand, 20 and 25 an alarm, 30 an early warning. */
  detailedSource: number
  importanceLevel: number
  plannedCompletionTimeType: number
  pushMethods: string[]
  processUserId: string
  initiateRemark?: string
  initiateFiles: TaskFile[]
  processRemark?: string
  processFiles: TaskFile[]
  deviceIds: string[]
  alarmIds: string[]
  warningIds: string[]
  /** Objects that the platform does not know as devices. */
  maintainTaskDeviceInfos: object[]
  /** What the processor records in the edition that has a form for each type of task. */
  faultRepairContent?: object
  regularInspectionContent?: object
  powerStationCleaningContent?: object
  maintainDailyReportContent?: object
}

interface Times {
  created: Moment
  received: Moment
  completed: Moment
}

/** A maintenance task. The end of one that follows from an incident puts the incident right, and the other way round. */
export interface Task extends TaskForm, Times {
  id: string
  system: System
  /** What is wrong, where an alarm or a warning was the reason. */
  incidents: Incident[]
  initiateUserId: string
  due: Moment
  status: TaskStatus
}

export interface Colleague {
  account: Account
  stations: readonly Station[]
}

/** Hours within which a task is to be done, by its planned time. */
const plans: Record<number, number> = { 10: 2, 20: 4, 30: 8, 40: 24, 50: 48, 60: 72, 70: 168 }

/** The planned time that fits an importance. */
const planFor: Record<number, number> = { 40: 40, 30: 50, 20: 60, 10: 70 }

const REPAIR = 10
const DAILY_REPORT = 80

/** The regular work, one after the other: its type and what its initiator asks for. */
const jobs = [
  [30, '请按季度巡检清单逐项检查，并拍照记录'],
  [50, '组件积灰较多，请安排清洗'],
  [40, '请检查消防设施、警示标识和屋顶通道'],
  [20, '业主反映屋顶渗水，请查找并修补'],
  [DAILY_REPORT, '请填写当日运维日报'],
  [60, '请评估并优化逆变器的组串接线'],
  [70, '请配合业主更换厂区门禁卡'],
] as const

/** Types that name the devices on which they work. */
const withDevices = [10, 30, 40]

/** So many days pass from one regular task of somebody to the next. */
const ROUND = 3

const FIRST = dayAt(2025, 1)

const never = Number.POSITIVE_INFINITY

/** All maintenance tasks: those that follow from incidents, the regular work, and over both what users write. */
export class Tasks {
  private readonly roll: Roll
  private readonly jobs: readonly (readonly [type: number, remark: string])[]
  private readonly written = new Map<string, Task>()
  private readonly deleted = new Set<string>()
  private readonly shared = new Map<string, System[]>()
  private readonly colleagues = new Map<Station, Colleague[]>()
  private created = 0

  constructor(
    seed: number,
    private readonly clock: Clock,
    private readonly incidents: Incidents,
    /** Whoever can ask for work or do it. */
    private readonly staff: readonly Colleague[],
    hasDailyReports: boolean,
  ) {
    this.roll = rolls(seed, 'task')
    this.jobs = jobs.filter(([taskType]) => hasDailyReports || taskType !== DAILY_REPORT)
  }

  /** The newest first, back to a moment. */
  since(moment: Moment): Task[] {
    const repairs = [...this.incidents.since(moment)].flatMap((incident) => this.repair(incident))
    const derived = [...repairs, ...this.rounds(moment)].filter(({ id }) => !this.written.has(id))
    return [...derived, ...this.written.values()]
      .filter(({ id, created }) => created >= moment && !this.deleted.has(id))
      .map((task) => this.asOfNow(task))
      .sort((one, other) => other.created - one.created)
  }

  /** The tasks for these stations. */
  of(stations: readonly Station[], since: Moment) {
    const own = new Set(stations)
    return this.since(since).filter(({ system }) => own.has(system.station))
  }

  find(id: string, stations: readonly Station[]) {
    const among = (since: Moment) => this.of(stations, since).find((task) => task.id === id)
    // Few look at older ones.
    return among(this.clock.now() - 30 * DAY) ?? among(0)
  }

  create(by: Account, system: System, form: Partial<TaskForm>): Task {
    this.created += 1
    const incidents = this.incidentsBehind(incidentIds(form))
    const times = { created: this.clock.now(), received: never, completed: never }
    const task = newTask(`8${String(this.created).padStart(4, '0')}`, system, by.id, times, { ...form, incidents })
    this.written.set(task.id, task)
    return this.asOfNow(task)
  }

  /**
   * Nobody names what he does: who is the processor receives a task that waits and completes one that is worked on. From
   * all others come changes, and whoever they choose in his place has to receive the task again.
   */
  update(by: Account, task: Task, form: Partial<TaskForm>): Task {
    const now = this.clock.now()
    const given = Object.fromEntries(Object.entries(form).filter(([, value]) => value !== undefined))
    const changed: Task = { ...task, ...given }
    changed.due = dueOf(changed)
    // From now on nothing happens to the task but by its people.
    const isWaiting = task.received > now
    if (isWaiting) changed.received = never
    changed.completed = never
    if (changed.processUserId === by.id) changed[isWaiting ? 'received' : 'completed'] = now
    else if (changed.processUserId !== task.processUserId) changed.received = never
    this.written.set(task.id, changed)
    if (changed.completed === now) for (const { id, end } of changed.incidents) if (end > now) this.incidents.end(id)
    return this.asOfNow(changed)
  }

  delete(id: string) {
    this.deleted.add(id)
  }

  /** Whether somebody is to see to an incident: its alarms and warnings can't become another task. */
  isTaken(incident: Incident) {
    return this.about(incident).length > 0
  }

  /** The tasks to which an incident has led. */
  about(incident: Incident): Task[] {
    const derived = this.repair(incident).filter(({ id }) => !this.written.has(id))
    return [...derived, ...this.written.values()].filter(
      (task) => !this.deleted.has(task.id) && incidentIds(task).includes(incident.id),
    )
  }

  private incidentsBehind(ids: readonly string[]) {
    return ids.length === 0 ? [] : this.incidents.open().filter(({ id }) => ids.includes(id))
  }

  private asOfNow(task: Task): Task {
    const now = this.clock.now()
    const isLate = now > task.due
    if (now >= task.completed) return { ...task, status: taskStatus.completed }
    // What its processor will say of his work is not yet known.
    if (!this.written.has(task.id)) task = { ...task, processRemark: undefined, processFiles: [] }
    if (now >= task.received)
      return { ...task, status: isLate ? taskStatus.overdueNotCompleted : taskStatus.processing }
    return { ...task, status: isLate ? taskStatus.overdueNotReceived : taskStatus.pending }
  }

  /** What half of the incidents ask for by themselves; of the others users make tasks. */
  private repair(incident: Incident): Task[] {
    const share = (subject: number) => this.roll(Number(incident.id), subject)
    if (share(0) > 0.5) return []
    const { id, system, trouble, name, start, end, devices } = incident
    const created = start + HOUR / 2
    if (created > this.clock.now()) return []
    const here = this.staffAt(system.station)
    const [initiator, processor] = [share(2), share(3)].map((at) => here[Math.floor(at * here.length)]?.account.id)
    const times = { created, received: between(created, end, 0.9 * share(1)), completed: end }
    const objects = isWarning(incident)
      ? { detailedSource: 30, warningIds: [id] }
      : { detailedSource: 20, alarmIds: devices.map((_, index) => alarmId(id, index)) }
    return [
      newTask(`7${id}`, system, initiator ?? '', times, {
        taskType: REPAIR,
        taskSource: 20,
        importanceLevel: importanceOf(troubles[trouble].level),
        pushMethods: ['platform', 'app'],
        processUserId: processor ?? '',
        initiateRemark: `${name}，请尽快处理`,
        processRemark: '已到现场处理，设备恢复正常',
        initiateFiles: [photo('inverter')],
        processFiles: [photo('inverter'), photo('cabinet')],
        deviceIds: devices.map((device) => device.id),
        ...objects,
        incidents: [incident],
      }),
    ]
  }

  private staffAt(station: Station) {
    const known = this.colleagues.get(station)
    if (known) return known
    const here = this.staff.filter(({ stations }) => stations.includes(station))
    this.colleagues.set(station, here)
    return here
  }

  /**
   * The regular work. Each of the staff asks others for some, does some for others and some for himself; of each kind
   * one task always waits and one is being worked on.
   */
  private rounds(moment: Moment): Task[] {
    const last = dayOf(this.clock.now())
    const first = Math.max(FIRST, dayOf(moment) - 1)
    const tasks: Task[] = []
    const kinds = 3 * this.staff.length
    for (let kind = 0; kind < kinds; kind++)
      for (let day = last - ((last + kind) % ROUND); day >= first; day -= ROUND) tasks.push(...this.round(kind, day))
    return tasks
  }

  /** The systems that both can see. */
  private systemsOf(one: Colleague, other: Colleague) {
    const key = `${one.account.id} ${other.account.id}`
    const known = this.shared.get(key)
    if (known) return known
    const own = new Set(other.stations)
    const systems = one.stations.filter((station) => own.has(station)).flatMap((station) => station.systems)
    this.shared.set(key, systems)
    return systems
  }

  private round(kind: number, day: Day): Task[] {
    const one = inTurn(this.staff, Math.floor(kind / 3))
    const share = (subject: number) => this.roll(kind, day, subject)
    const others = this.staff.filter(
      (other) =>
        other !== one && other.account.workspace === one.account.workspace && this.systemsOf(one, other).length > 0,
    )
    const other = (kind % 3 < 2 && others[Math.floor(share(0) * others.length)]) || one
    const [taskType, initiateRemark] = inTurn(this.jobs, kind + Math.floor(day / ROUND))
    const systems = this.systemsOf(one, other).filter(
      ({ type }) => taskType !== DAILY_REPORT || type === 'DistributedPV',
    )
    const system = systems[Math.floor(share(1) * systems.length)]
    if (!system) return []
    const [initiator, processor] = kind % 3 ? [other, one] : [one, other]
    const atWork = (days: number, subject: number) => startOf(day + days) + between(8, 17, share(subject)) * HOUR
    const created = atWork(0, 2)
    if (created > this.clock.now()) return []
    const times = { created, received: atWork(ROUND + 1, 3), completed: atWork(2 * ROUND + 2, 4) }
    const isPlanned = taskType === 30 || taskType === DAILY_REPORT
    return [
      newTask(`6${kind + 10}${day}`, system, initiator.account.id, times, {
        taskType,
        taskSource: isPlanned ? 30 : 10,
        importanceLevel: share(5) < 0.1 ? 20 : 10,
        processUserId: processor.account.id,
        initiateRemark,
        processRemark: '已按要求完成',
        initiateFiles: [photo('roof')],
        processFiles: [photo('roof')],
        deviceIds: withDevices.includes(taskType) ? devicesOf(system, 0, 3).map(({ id }) => id) : [],
        maintainTaskDeviceInfos: [],
      }),
    ]
  }
}

/** The devices that a task names. */
export const devicesAt = ({ system, deviceIds }: Task) =>
  deviceIds.length === 0 ? [] : system.station.systems.flatMap(allDevicesOf).filter(({ id }) => deviceIds.includes(id))

/** Alarms and warnings are named after their incidents. */
const incidentIds = ({ alarmIds = [], warningIds = [] }: Partial<TaskForm>) =>
  [...alarmIds, ...warningIds].map((id) => String(id).split('-')[0] ?? '')

const photo = (name: string): TaskFile => ({ key: `${name}.png`, isAddWatermark: false })

const dueOf = ({ created, plannedCompletionTimeType }: Pick<Task, 'created' | 'plannedCompletionTimeType'>) =>
  created + (plans[plannedCompletionTimeType] ?? 168) * HOUR

function newTask(
  id: string,
  system: System,
  initiateUserId: string,
  times: Times,
  form: Partial<TaskForm> & { incidents?: Incident[] },
): Task {
  const written = {
    taskType: 70,
    taskSource: 10,
    detailedSource: 10,
    importanceLevel: 10,
    plannedCompletionTimeType: planFor[form.importanceLevel ?? 10] ?? 70,
    pushMethods: ['platform'],
    processUserId: '',
    initiateFiles: [],
    processFiles: [],
    deviceIds: [],
    alarmIds: [],
    warningIds: [],
    maintainTaskDeviceInfos: [],
    incidents: [],
    ...form,
  }
  return {
    ...written,
    ...times,
    id,
    system,
    initiateUserId,
    due: dueOf({ ...times, ...written }),
    status: taskStatus.pending,
  }
}
