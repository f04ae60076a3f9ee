import { groups } from '@/services/endpoints/groups'
import type { MaintainTaskOverview } from '@/services/endpoints/tasks.records'
import { failure } from '../../http/answers'
import type { Call } from '../../http/call'
import { serve } from '../../http/routes'
import { spanAgo } from '../../world/calendar'
import { DAY, timeText } from '../../world/clock'
import { taskStatus } from '../../world/tasks'

const { maintainTask } = groups['3.0']

/** The type of the tasks that follow from incidents. */
const REPAIR = 10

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

serve(maintainTask.showDetail, ({ world, account, text, stations }) => {
  const task = world.tasks.of(stations, 0).find(({ id }) => id === text('taskId'))
  if (!task) throw failure('A0404', '任务不存在或已删除')
  const { incident, status, created, received, due } = task
  const isReceived = received <= world.clock.now()
  const { system } = incident
  return {
    id: task.id,
    taskType: REPAIR,
    importanceLevel: incident.trouble === 'hazard' ? 40 : 30,
    taskStatus: status,
    projectId: system.station.id,
    projectName: system.station.name,
    stationId: system.id,
    stationName: system.name,
    loginUserId: account.id,
    initiateUserId: '1001',
    initiateUserName: world.people.byId('1001')?.name,
    processUserId: '1002',
    processUserName: world.people.byId('1002')?.name,
    initiateTime: timeText(created),
    receivingTime: isReceived ? timeText(received) : undefined,
    plannedCompletionTime: timeText(due),
    completionTime: status === taskStatus.completed ? timeText(incident.end) : undefined,
    initiateRemark: `${incident.name}，请尽快处理`,
  }
})
