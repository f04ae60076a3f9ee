import { taskStatus } from '@/utils/codes/taskStatus'
import { conditionsOf, filterGroups, tasksIn, withFilter } from './taskQuery'

const { overdueNotReceived, overdueNotCompleted, pending, processing, completed } = taskStatus
const waiting = tasksIn([overdueNotReceived, pending])
const working = tasksIn([overdueNotCompleted, processing])

test.each([
  ['all', tasksIn([]), {}],
  ['waiting', waiting, { taskStatus: [10, 30] }],
  ['waiting and late', { ...waiting, overdue: [1] }, { taskStatus: [10] }],
  ['in work and late', { ...working, overdue: [2] }, { taskStatus: [20] }],
  [
    'done, of two kinds',
    withFilter(tasksIn([completed]), [
      { key: 'importanceLevel', value: [40] },
      { key: 'taskType', value: [10, 30] },
    ]),
    { taskStatus: [50], taskType: [10, 30], importanceLevel: [40] },
  ],
])('tasks that are %s', (_, query, wanted) => {
  const conditions = Object.entries(wanted).map(([column, matchValue]) => ({ column, matchType: 'In', matchValue }))
  expect(conditionsOf(query)).toEqual(conditions)
})

test.each([
  ['all', [], []],
  ['waiting', [10, 30], ['逾期未接收']],
  ['in work', [20, 40], ['逾期未完成']],
  ['done', [50], []],
])('the filter asks for late ones among tasks that are %s', (_, statuses, options) => {
  const groups = filterGroups(statuses, [])
  const late = groups.find(({ key }) => key === 'overdue')?.filterOptions ?? []
  expect(late.map(({ label }) => label)).toEqual(options)
  expect(groups.slice(-2).map(({ title }) => title)).toEqual(['重要等级', '任务类型'])
})

test('a new choice in the filter replaces the one before and keeps the status', () => {
  const first = withFilter(waiting, [{ key: 'overdue', value: [1] }])
  expect(withFilter(first, [{ key: 'taskType', value: [20] }])).toEqual({ ...waiting, taskType: [20] })
})
