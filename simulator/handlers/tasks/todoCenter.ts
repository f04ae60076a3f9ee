import { groups } from '@/services/endpoints/groups'
import type { TodoItem } from '@/services/endpoints/tasks.records'
import { codes, failure } from '../../http/answers'
import type { Call } from '../../http/call'
import { answerTo } from '../../http/paging'
import { serve } from '../../http/routes'
import { HOUR, timeText } from '../../world/clock'
import { devicesOf } from '../../world/devices'
import { type Todo, todosOf } from '../../world/todos'

const { todo } = groups['3.0']

function todosFor({ world: { staff, clock }, account, stations }: Call) {
  // What is built meanwhile changes nothing in them.
  const known = staff.find((colleague) => colleague.account === account)?.stations
  return todosOf(account, known ?? stations, staff, clock.today())
}

const statusOf = ({ isDone }: Todo) => (isDone ? 100 : 0)

const recordOf = (one: Todo, { account }: Call): TodoItem => ({
  id: one.id,
  status: statusOf(one),
  processEnable: one.processor.id === account.id,
  taskType: one.taskType,
  importanceLevel: one.importanceLevel,
  initiateUserName: one.initiator.name,
  processUserName: one.processor.name,
  initiateTime: timeText(one.created),
  processSeconds: one.isDone ? (5 * HOUR) / 1000 : 0,
})

serve(todo.summary, (call) => {
  const todos = todosFor(call)
  const completionCount = todos.filter(({ isDone }) => isDone).length
  return { todoCount: todos.length - completionCount, completionCount }
})

serve(todo.todoList, (call) => {
  const page = answerTo(todosFor(call), call.page, {
    status: statusOf,
    importanceLevel: ({ importanceLevel }) => importanceLevel,
    taskType: ({ taskType }) => taskType,
    initiateUserName: ({ initiator }) => initiator.name,
    processUserName: ({ processor }) => processor.name,
  })
  return { ...page, dataList: page.dataList.map((one) => recordOf(one, call)) }
})

serve(todo.todoDetail, (call) => {
  const one = todosFor(call).find(({ id }) => id === call.text('toDoId'))
  if (!one) throw failure(codes.refused, '待办不存在或已删除')
  const { station, taskType, remark, isDone } = one
  const devices = station.systems.flatMap((system) => devicesOf(system, 0, 2))
  return {
    ...recordOf(one, call),
    initiatePushMethods: ['platform', 'app'],
    initiateRemark: remark,
    initiateImageUrls: [call.file('roof.png').url],
    ...(taskType === 'alarm' && {
      alarmToDo: {
        stationAlarms: [
          {
            stationName: station.name,
            deviceAlarms: devices.map(({ name }) => ({ deviceName: name, title: '绝缘阻抗低', alarmLevel: 1 })),
          },
        ],
      },
    }),
    ...(taskType === 'warning' && { warningToDo: { stationName: station.name } }),
    ...(taskType !== 'alarm' &&
      taskType !== 'warning' && {
        normalToDo: {
          stationToDos: [
            { stationName: station.name, devices: devices.map(({ id, name }) => ({ deviceId: id, deviceName: name })) },
          ],
        },
      }),
    ...(isDone && { resolveDetail: '已按要求完成', processImageUrls: [call.file('inverter.png').url] }),
  }
})
