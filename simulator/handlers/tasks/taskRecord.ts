import type {
  ChoosableDevice,
  MaintainTask,
  TaskAlarm,
  TaskDevice,
  WarningEvaluation,
} from '@/services/endpoints/tasks.records'
import { taskStatus } from '../../../src/utils/codes/taskStatus'
import type { Call } from '../../http/call'
import { round } from '../../http/figures'
import type { Alarm } from '../../world/alarms'
import { dateText, dayOf, type Moment, timeText } from '../../world/clock'
import type { Device } from '../../world/devices'
import type { System } from '../../world/stations'
import { devicesAt, type Task, type TaskFile } from '../../world/tasks'
import { contentsOf } from './taskContents'

const REPAIR = 10

/** In "3.0" people ask for a system, in "2.0" for a station with all that it has. */
export const systemsAt = ({ stations, systems }: Call, id: string): readonly System[] =>
  stations.find((station) => station.id === id)?.systems ?? systems.filter((system) => system.id === id)

export const deviceRecord = ({ id, name, code, type, maker, model }: Device): TaskDevice => ({
  deviceId: id,
  deviceName: name,
  deviceCode: code,
  deviceType: type === 'EleStoringEquipment' ? 'ETC' : type === 'TerminalCollector' ? 'DataCollector' : type,
  manufacturerName: maker,
  modelName: model,
})

/** An alarm of a station is named with the month in which it began. */
const NAMES_A_MONTH = /-\d{6}$/

export const alarmRecord = ({ id, incident, device, level }: Alarm, asked = id): TaskAlarm => ({
  ...deviceRecord(device),
  alarmId: asked,
  title: incident.name,
  alarmLevel: level,
  messageDisplayType: NAMES_A_MONTH.test(asked) ? '1-2' : '1-1',
})

export function choosable({ world, stations }: Call, devices: readonly Device[]): ChoosableDevice[] {
  const open = world.alarms.lasting(stations)
  return devices.map((device) => ({
    ...deviceRecord(device),
    deviceAlarmInfoList: open
      .filter((alarm) => alarm.device.id === device.id)
      .map(({ id, incident }) => ({ alarmId: id, title: incident.name })),
  }))
}

/** The task as its viewer sees it. */
export function recordOf(task: Task, call: Call): MaintainTask {
  const { world, account } = call
  const { system, status, created, received, completed, due, initiateUserId, processUserId } = task
  const { station } = system
  const nameOf = (id: string) => world.people.byId(id)?.name
  const isOver = (moment: Moment) => moment <= world.clock.now()
  return {
    id: task.id,
    taskType: task.taskType,
    taskStatus: status,
    taskSource: task.taskSource,
    detailedSource: task.detailedSource,
    importanceLevel: task.importanceLevel,
    plannedCompletionTimeType: task.plannedCompletionTimeType,
    pushMethods: task.pushMethods,
    // In "2.0" a task belongs to a station, in "3.0" to one of its systems.
    ...(account.workspace === '2.0'
      ? { stationId: station.id, stationName: station.name }
      : { stationId: system.id, stationName: system.name, projectId: station.id, projectName: station.name }),
    loginUserId: account.id,
    initiateUserId,
    initiateUserName: nameOf(initiateUserId),
    initiateRemark: task.initiateRemark,
    processUserId,
    processUserName: nameOf(processUserId),
    initiateTime: timeText(created),
    plannedCompletionTime: timeText(due),
    ...(isOver(received) && { receivingTime: timeText(received) }),
    ...(isOver(completed) && {
      completionTime: timeText(completed),
      processSeconds: Math.round((completed - received) / 1000),
      hasCreateAssess: isAssessed(task),
    }),
  }
}

/** Repairs of known devices are assessed when they are done. */
export const isAssessed = (task: Task) =>
  task.status === taskStatus.completed && task.taskType === REPAIR && devicesAt(task).length > 0

/** All that is written into a task. */
export function detailOf(task: Task, call: Call): MaintainTask {
  const { world, stations } = call
  const { detailedSource, status, completed } = task
  const isAssessable = status === taskStatus.completed && world.clock.today() >= dayOf(completed) + ASSESSED_DAYS
  const files = (all: readonly TaskFile[]) => all.map(({ key }) => call.file(key))
  const [warningId] = task.warningIds
  const warning = warningId === undefined ? undefined : world.warnings.find(warningId, stations)
  return {
    ...recordOf(task, call),
    initiateFiles: files(task.initiateFiles),
    processRemark: task.processRemark,
    processFiles: files(task.processFiles),
    deviceInfoList: devicesAt(task).map(deviceRecord),
    deviceAlarmInfoList: task.alarmIds.flatMap((id) => {
      const alarm = world.alarms.find(String(id), stations)
      return alarm ? [alarmRecord(alarm, String(id))] : []
    }),
    maintainTaskDeviceInfos: task.maintainTaskDeviceInfos as MaintainTask['maintainTaskDeviceInfos'],
    ...(warning && {
      warningInfo: { warningType: '发电低效', warningId: warning.id, occurTime: timeText(warning.start) },
    }),
    ...(detailedSource === 30 && isAssessable && { warningEvaluationInfo: evaluationOf(task, completed) }),
    highVoltageFlag: task.system.capacity >= 1000,
    ...contentsOf(task, call),
  }
}

/** The platform looks at the week after a repair, once it is over. */
const ASSESSED_DAYS = 7

function evaluationOf({ system }: Task, completed: Moment): WarningEvaluation {
  const efficiency = round(100 * system.performance)
  return {
    evaluationStatus: 'success',
    systemEfficiency: efficiency,
    evaluationBeginDate: dateText(dayOf(completed)),
    evaluationEndDate: dateText(dayOf(completed) + ASSESSED_DAYS - 1),
    systemEfficiencyStatus: efficiency >= 82 ? 'excellent' : efficiency >= 75 ? 'good' : 'inefficient',
    maintainStatus: efficiency >= 75 ? 'qualified' : 'unqualified',
  }
}
