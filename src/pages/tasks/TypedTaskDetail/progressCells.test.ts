import type { MaintainTask } from '@/services/endpoints/tasks.records'
import { progressCells } from './progressCells'

const task: MaintainTask = {
  id: 1,
  taskType: 10,
  taskStatus: 40,
  importanceLevel: 10,
  stationId: 's',
  stationName: '一号',
  loginUserId: 1,
}
const told = (own: Partial<MaintainTask>) =>
  Object.fromEntries(progressCells({ ...task, ...own }).map(({ label, value }) => [label, value]))

test('the progress of a task is told as far as it has come', () => {
  expect(told({})).toMatchObject({
    '发起时间：': '--',
    '完成时间：': undefined,
    '处理时长：': undefined,
    '推送方式：': '--',
  })
  const done = { completionTime: '2026-06-01 08:05:30', processSeconds: 3600, taskSource: 30 }
  expect(told({ ...done, pushMethods: ['app', 'fax', 'platform'] })).toMatchObject({
    '完成时间：': '2026.06.01 08:05',
    '处理时长：': '0天1小时0分0秒',
    '任务来源：': '计划下发',
    '推送方式：': 'APP/平台',
  })
  expect(told({ pushMethods: [] })['推送方式：']).toBe('')
})
