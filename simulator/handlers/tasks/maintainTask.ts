import { groups } from '@/services/endpoints/groups'
import type { MaintainTask, MaintainTaskOverview } from '@/services/endpoints/tasks.records'
import { taskStatus } from '../../../src/utils/codes/taskStatus'
import { failure } from '../../http/answers'
import type { Call } from '../../http/call'
import { serve } from '../../http/routes'
import { spanAgo } from '../../world/calendar'
import { DAY, timeText } from '../../world/clock'
import type { Task } from '../../world/tasks'

const { maintainTask } = groups['3.0']

/** The open tasks, and those of the present month that are done. */
export function taskOverview({ world, stations }: Call) {
  const month = spanAgo(world.clock, 'month').from
  const tasks = world.tasks
    .of(stations, month - 31 * DAY)
    .filter(({ status, created }) => status !== taskStatus.completed || created >= month)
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

serve(maintainTask.showDetail, (call) => {
  const task = call.world.tasks.find(call.text('taskId'), call.stations)
  if (!task) throw failure('A0404', '任务不存在或已删除')
  return recordOf(task, call)
})

serve(maintainTask.latestRecords, (call) => {
  const { world, station, number } = call
  const tasks = world.tasks.of([station('stationId')], world.clock.now() - 90 * DAY)
  return { dataList: tasks.slice(0, number('num')).map((task) => recordOf(task, call)) }
})

function recordOf(task: Task, { world, account }: Call): MaintainTask {
  const { system, status, created, received, completed, due, initiateUserId, processUserId } = task
  const { station } = system
  const nameOf = (id: string) => world.people.byId(id)?.name
  const isOver = (moment: number) => moment <= world.clock.now()
  return {
    id: task.id,
    taskType: task.taskType,
    importanceLevel: task.importanceLevel,
    taskStatus: status,
    // In "2.0" a task belongs to a station, in "3.0" to one of its systems.
    ...(account.workspace === '2.0'
      ? { stationId: station.id, stationName: station.name }
      : { stationId: system.id, stationName: system.name, projectId: station.id, projectName: station.name }),
    loginUserId: account.id,
    initiateUserId,
    initiateUserName: nameOf(initiateUserId),
    processUserId,
    processUserName: nameOf(processUserId),
    initiateTime: timeText(created),
    receivingTime: isOver(received) ? timeText(received) : undefined,
    plannedCompletionTime: timeText(due),
    completionTime: isOver(completed) ? timeText(completed) : undefined,
    initiateRemark: task.initiateRemark,
  }
}
