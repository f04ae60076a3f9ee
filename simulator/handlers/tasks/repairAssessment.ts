import { groups } from '@/services/endpoints/groups'
import type { AssessedDevice } from '@/services/endpoints/tasks.records'
import { codes, failure } from '../../http/answers'
import type { Call } from '../../http/call'
import { round } from '../../http/figures'
import { pageOf, valueFor } from '../../http/paging'
import { serve } from '../../http/routes'
import { HOUR, MINUTE, type Moment, timeText } from '../../world/clock'
import { deviceStatus } from '../../world/condition'
import type { Device } from '../../world/devices'
import type { Trouble } from '../../world/incidents'
import { devicesAt, type Task } from '../../world/tasks'
import { isAssessed } from './taskRecord'

const { maintainTask } = groups['3.0']

/** How a device was before its repair. One that gives too little runs all the same. */
const statusIn: Record<Trouble, number> = {
  fault: deviceStatus.fault,
  offline: deviceStatus.offline,
  hazard: deviceStatus.abnormal,
  inefficient: deviceStatus.running,
}

function assessed({ world, stations }: Call, id: string) {
  const task = world.tasks.find(id, stations)
  if (!task || !isAssessed(task)) throw failure(codes.refused, '该任务暂无检修评估')
  return task
}

serve(maintainTask.access, (call) => {
  const { people, condition } = call.world
  const task = assessed(call, call.text('taskId'))
  const { due, created, received, completed } = task
  const processor = people.byId(task.processUserId)
  const statusOf = condition.deviceStatus()
  const devices = devicesAt(task)
  const counts = new Map<number, number>()
  for (const { statisticStatus } of devices.map(statusOf))
    counts.set(statisticStatus, (counts.get(statisticStatus) ?? 0) + 1)
  return {
    assessTime: timeText(completed),
    epcTenantName: processor?.company,
    processUserName: processor?.name,
    completionTime: timeText(completed),
    deviceCount: devices.length,
    plannedCompletionTime: `${Math.round((due - created) / HOUR)}h`,
    processSeconds: Math.round((completed - received) / 1000),
    timeResult: completed > due ? '逾期' : '按时',
    deviceStatusList: [...counts].map(([status, count]) => ({ status, count })),
  }
})

serve(
  maintainTask.page,
  (call) => {
    const task = assessed(call, String(valueFor(call.page, 'taskId')))
    const page = pageOf(devicesAt(task), call.page)
    return { ...page, dataList: page.dataList.map((device) => assessmentOf(device, task, call)) }
  },
  { ignores: ['ignoreCase'] },
)

function assessmentOf(device: Device, task: Task, { world, stations }: Call): AssessedDevice {
  const alarms = world.alarms
    .since(stations, task.created - 4 * HOUR)
    .filter((alarm) => alarm.device.id === device.id && task.incidents.some(({ id }) => id === alarm.incident.id))
  const [alarm] = alarms
  const { statisticStatus } = world.condition.deviceStatus()(device)
  return {
    name: device.name,
    sn: device.code,
    manufacturer: device.maker,
    beforeStatus: alarm ? statusIn[alarm.incident.trouble] : deviceStatus.running,
    afterStatus: statisticStatus,
    lastAlarmTime: alarm && timeText(alarm.start),
    recovered: alarms.every(({ end }) => end !== undefined),
    alarmMessageList: alarms.map(({ incident, end }) => ({ messageTitle: incident.name, recover: end !== undefined })),
    curveData: {
      timeValueList: powerAround(device, alarm?.start ?? task.created, task.completed, world),
      keyNodeList: [
        ...(alarm ? [{ key: 'alarm', keyName: '告警', dateTime: timeText(alarm.start), objectName: device.name }] : []),
        step('initiateTask', '发起任务', task.created, task.initiateUserId),
        step('receiveTask', '接收任务', task.received, task.processUserId),
        step('completeTask', '完成任务', task.completed, task.processUserId),
      ],
    },
  }

  function step(key: string, keyName: string, moment: Moment, userId: string) {
    return { key, keyName, dateTime: timeText(moment), objectName: world.people.byId(userId)?.name }
  }
}

const STEP = 15 * MINUTE

/** W, from some hours before the trouble to some after its end. */
function powerAround(device: Device, from: Moment, to: Moment, { condition, clock }: Call['world']) {
  const first = Math.floor((from - 3 * HOUR) / STEP) * STEP
  const last = Math.min(clock.now(), to + 3 * HOUR)
  const moments = Array.from({ length: Math.floor((last - first) / STEP) + 1 }, (_, index) => first + index * STEP)
  return condition
    .powerOf(device, moments)
    .map((value, index) => ({ dateTime: timeText(moments[index] ?? last), value: round(value) }))
}
