import { taskOfAlarm, taskOfWarning } from '@/components/task/editorParams'
import type { MaintainTask, PvReportContent } from '@/services/endpoints/tasks.records'
import { tasks } from '@/workspace/tasks'
import { choosesObjects, formOf, movedTo, newTask, type TaskFormState } from '../form/taskForm'
import { withValueAt } from '../form/withValueAt'
import { checkRules } from './checkRules'
import { ofType, withImportance } from './choices'
import { newTaskOf } from './newTaskOf'
import { createBody, updateBody } from './taskBodies'
import { partIn } from './taskPart'

const rules = tasks['3.0'].editor
const tamsu = {
  ...rules,
  typesWithObjects: [10, 40, 70],
  listsObjects: false,
  alarmSources: [20],
  hasTypedRecords: true,
}

const saved: MaintainTask = {
  id: 7,
  taskType: 10,
  taskStatus: 30,
  importanceLevel: 30,
  detailedSource: 10,
  stationId: 's',
  stationName: '一号系统',
  loginUserId: 1,
  initiateUserId: 1,
  processUserId: 2,
  deviceInfoList: [{ deviceId: 'a' }, { deviceId: 'b' }],
}

test.each([
  ['who waits for his own work', 1, 2, 1, 30, '确认', { deletes: true, describes: true }],
  ['who has to begin', 1, 2, 2, 10, '接收', {}],
  ['who does his own work', 1, 1, 1, 30, '接收', { deletes: true }],
  ['who works for another', 1, 2, 2, 20, '完成', { completes: true, seesReceipt: true }],
  ['who asked for what is worked on', 1, 2, 1, 40, '确认', { deletes: true, describes: true }],
  ['who works for himself', 1, 1, 1, 40, '完成', { deletes: true, describes: true, completes: true }],
  ['who only watches', 1, 2, 3, 40, '确认', {}],
  ['whose work is done', 1, 1, 1, 50, '确认', {}],
])('%s', (_, initiateUserId, processUserId, loginUserId, taskStatus, button, rights) => {
  expect(partIn({ id: 7, initiateUserId, processUserId, loginUserId, taskStatus })).toEqual({ button, ...rights })
})

const whole: TaskFormState = { ...newTask, taskType: 20, importanceLevel: 10, processUserId: 2 }

const reportOf = (pvReportContent: PvReportContent): Partial<TaskFormState> => ({
  taskType: 80,
  maintainDailyReportContent: { pvReportContent },
})

test.each<[string | null, 'todo' | 'task', 'alarms' | 'devices' | 'nothing', Partial<TaskFormState>]>([
  ['请选择任务类型', 'task', 'nothing', newTask],
  ['请选择重要等级', 'task', 'nothing', { importanceLevel: -1, processUserId: '' }],
  ['请选择处理人', 'task', 'nothing', { processUserId: '', initiatePushMethods: [] }],
  ['请选择推送方式', 'task', 'devices', { initiatePushMethods: [] }],
  ['请输入推送方式', 'todo', 'nothing', { ...newTask, initiatePushMethods: [] }],
  [null, 'todo', 'nothing', newTask],
  ['请选择运维事项', 'task', 'alarms', formOf(saved)],
  [null, 'task', 'devices', formOf(saved)],
  [null, 'task', 'nothing', {}],
  ['请输入数字', 'todo', 'nothing', reportOf({ dailyPowerLoss: '1,250' })],
  [null, 'todo', 'nothing', reportOf({ dailyPowerLoss: '12.5', dailyNonMaintenancePowerLoss: '' })],
])('told "%s" of a %s that needs %s', (message, kind, objects, form) => {
  const needsObjects = objects !== 'nothing'
  expect(checkRules(kind === 'todo', objects === 'alarms', needsObjects, { ...whole, ...form })).toBe(message)
})

test('a task made of alarms sends them all, also those that are over by now; one made of a warning sends that', () => {
  const place = { stationId: 's', stationName: '一号系统' }
  const alarms = newTaskOf(taskOfAlarm({ ...place, alarmId: 'a,b', level: 1 }), [{ alarmId: 'a' }])
  expect(createBody(alarms, rules)).toMatchObject({
    ...place,
    taskType: 10,
    importanceLevel: 30,
    plannedCompletionTimeType: 50,
    detailedSource: 20,
    taskSource: 20,
    alarmIds: ['a', 'b'],
    deviceIds: [],
  })
  const warning = createBody(newTaskOf(taskOfWarning({ ...place, warningId: 5 })), rules)
  expect(warning).toMatchObject({ taskType: 10, detailedSource: 30, warningIds: [5] })
  expect(warning).not.toHaveProperty('alarmIds')
})

test('a changed task keeps its objects, and only some types and reasons name them', () => {
  const sent = (task: Partial<MaintainTask>, by = rules) => updateBody(formOf({ ...saved, ...task }), by)
  expect(sent({})).toMatchObject({ id: 7, deviceIds: ['a', 'b'] })
  expect(sent({ taskType: 50 })).not.toHaveProperty('deviceIds')
  expect(sent({ taskType: 30 })).toHaveProperty('deviceIds')
  expect(sent({ taskType: 30 }, tamsu)).not.toHaveProperty('deviceIds')
  const ofAlarm = { detailedSource: 25, deviceAlarmInfoList: [{ alarmId: 'x' }] }
  expect(sent(ofAlarm)).toMatchObject({ alarmIds: ['x'], deviceIds: [] })
  expect(sent(ofAlarm, tamsu)).not.toHaveProperty('alarmIds')
  expect(sent({ detailedSource: 30, warningInfo: { warningId: 5 } })).toMatchObject({ warningIds: [5], deviceIds: [] })
})

test('another place or type takes nothing along that belongs to the former', () => {
  const entered = { ...formOf(saved), maintainTaskDeviceInfos: [{ deviceId: '1', deviceType: 'Cable' }] }
  const moved = movedTo(entered, { stationId: 't' })
  expect(createBody(moved, rules)).toMatchObject({ deviceIds: [], maintainTaskDeviceInfos: [], processUserId: '' })
  expect(movedTo(entered, { stationId: 's', stationName: '一号系统' })).toBe(entered)
  const left = (type: number, by = rules) => ofType(entered, type, by).maintainTaskDeviceInfos?.length
  expect([left(10), left(30), left(50), left(40, tamsu), left(30, tamsu)]).toEqual([1, 0, 0, 1, 0])
  expect(ofType(entered, 50, tamsu).initiatePushMethods).toEqual(['platform', 'app'])
})

test.each<[boolean, string, Partial<MaintainTask>]>([
  [true, 'devices', {}],
  [
    true,
    'alarms of a station',
    { detailedSource: 20, deviceAlarmInfoList: [{ alarmId: 'x', messageDisplayType: '1-2' }] },
  ],
  [
    false,
    'alarms of devices',
    { detailedSource: 20, deviceAlarmInfoList: [{ alarmId: 'x', messageDisplayType: '1-1' }] },
  ],
  [false, 'an early warning', { detailedSource: 30 }],
  [false, 'the devices of a task that somebody else has asked for', { initiateUserId: 2 }],
])('it is %s that the viewer can choose %s', (can, _, task) => {
  expect(choosesObjects(formOf({ ...saved, ...task }))).toBe(can)
})

test('an importance sets the time that fits it', () => {
  const urgent = withImportance(newTask, 40)
  expect(urgent).toMatchObject({ importanceLevel: 40, plannedCompletionTimeType: 40 })
  expect(withImportance(urgent, 7)).toMatchObject({ importanceLevel: 7, plannedCompletionTimeType: 40 })
})

test('a value is written at the end of a path, beside what stands there', () => {
  const form = { taskType: 30, record: { items: { 10: { status: 1 } } } }
  expect(withValueAt(form, ['record', 'items', '20', 'status'], 2)).toEqual({
    taskType: 30,
    record: { items: { 10: { status: 1 }, 20: { status: 2 } } },
  })
  expect(withValueAt(form, 'taskType', (last: number) => last + 1)).toHaveProperty('taskType', 31)
})
