import { groups } from '@/services/endpoints/groups'
import type { MaintainTaskOverview } from '@/services/endpoints/tasks.records'
import { taskStatus } from '../../../src/utils/codes/taskStatus'
import { codes, failure } from '../../http/answers'
import type { Call } from '../../http/call'
import { answerTo } from '../../http/paging'
import { serve } from '../../http/routes'
import { spanAgo } from '../../world/calendar'
import { DAY } from '../../world/clock'
import type { Task, TaskForm } from '../../world/tasks'
import { detailOf, recordOf, systemsAt } from './taskRecord'

const { maintainTask } = groups['3.0']

const CLEANING = 50

/** The open tasks, and those that were done in the present month. */
function presentTasks({ world, stations }: Call) {
  const month = spanAgo(world.clock, 'month').from
  return world.tasks
    .of(stations, month - 31 * DAY)
    .filter(({ status, completed }) => status !== taskStatus.completed || completed >= month)
}

export function taskOverview(call: Call) {
  const tasks = presentTasks(call)
  const count = (status: number) => tasks.filter((task) => task.status === status).length
  return {
    pendingNum: count(taskStatus.pending),
    overdueNotReceivedNum: count(taskStatus.overdueNotReceived),
    processingNum: count(taskStatus.processing),
    overdueNotCompletedNum: count(taskStatus.overdueNotCompleted),
    completedNum: count(taskStatus.completed),
  } satisfies MaintainTaskOverview
}

serve(maintainTask.taskOverview, taskOverview)

serve(
  maintainTask.index,
  (call) => {
    const page = answerTo(presentTasks(call), call.page, {
      taskStatus: ({ status }) => status,
      taskType: ({ taskType }) => taskType,
      importanceLevel: ({ importanceLevel }) => importanceLevel,
      keyword: ({ system }) => [system.station.name, system.name],
    })
    return { ...page, dataList: page.dataList.map((task) => recordOf(task, call)) }
  },
  // Also the search finds what is done.
  { ignores: ['resolvedFlag'] },
)

serve(maintainTask.latestRecords, (call) => {
  const { world, station, number } = call
  const tasks = world.tasks.of([station('stationId')], world.clock.now() - 90 * DAY)
  return { dataList: tasks.slice(0, number('num')).map((task) => recordOf(task, call)) }
})

function taskAt({ world, stations }: Call, id: string) {
  const task = world.tasks.find(id, stations)
  if (!task) throw failure('A0404', '任务不存在或已删除')
  return task
}

serve(maintainTask.showDetail, (call) => detailOf(taskAt(call, call.text('taskId')), call))

/** A task made of alarms or a warning is about their devices, whatever its form says. */
function concerned({ world, stations, list }: Call) {
  const devices = [
    ...list('alarmIds').map((id) => world.alarms.find(String(id), stations)?.device),
    ...list('warningIds').flatMap((id) => world.warnings.find(String(id), stations)?.incident.devices),
  ]
  const deviceIds = devices.flatMap((device) => device?.id ?? [])
  return deviceIds.length > 0 && { deviceIds }
}

/** What a form may hold; the platform keeps nothing else of it. */
function formOf(call: Call): Partial<TaskForm> {
  const form = call.params as Partial<TaskForm>
  return {
    taskType: form.taskType,
    taskSource: form.taskSource,
    detailedSource: form.detailedSource,
    importanceLevel: form.importanceLevel,
    plannedCompletionTimeType: form.plannedCompletionTimeType,
    pushMethods: form.pushMethods,
    processUserId: form.processUserId,
    initiateRemark: form.initiateRemark,
    initiateFiles: form.initiateFiles,
    processRemark: form.processRemark,
    processFiles: form.processFiles,
    deviceIds: form.deviceIds,
    alarmIds: form.alarmIds,
    warningIds: form.warningIds,
    maintainTaskDeviceInfos: form.maintainTaskDeviceInfos,
    faultRepairContent: form.faultRepairContent,
    regularInspectionContent: form.regularInspectionContent,
    powerStationCleaningContent: form.powerStationCleaningContent,
    maintainDailyReportContent: form.maintainDailyReportContent,
    ...concerned(call),
  }
}

const given = (form: Partial<TaskForm>) =>
  Object.fromEntries(Object.entries(form).filter(([, value]) => value !== undefined && value !== null))

serve(
  maintainTask.maintainTask,
  (call) => {
    const form = formOf(call)
    const [system] = systemsAt(call, call.text('stationId'))
    if (!system) throw failure(codes.refused, '请选择电站')
    if (!form.taskType || !form.importanceLevel || form.importanceLevel < 0 || !form.processUserId)
      throw failure(codes.refused, '请填写任务类型、重要等级和处理人')
    call.world.tasks.create(call.account, system, given(form))
  },
  { ignores: ['stationName', 'locationId', 'initiateUserId'] },
)

serve(
  maintainTask.maintainTaskPut,
  (call) => {
    const { world, account } = call
    const task = taskAt(call, call.text('id'))
    if (task.status === taskStatus.completed) throw failure(codes.refused, '任务已完成，不能修改')
    const changed: Task = world.tasks.update(account, task, given(formOf(call)))
    if (changed.status === taskStatus.completed && changed.taskType === CLEANING)
      world.cleanings.add(changed.system.station)
  },
  { ignores: ['locationId'] },
)

serve(maintainTask.delete, (call) => {
  const task = taskAt(call, call.text('taskId'))
  if (task.initiateUserId !== call.account.id) throw failure(codes.refused, '只有发起人可以删除任务')
  call.world.tasks.delete(task.id)
})
