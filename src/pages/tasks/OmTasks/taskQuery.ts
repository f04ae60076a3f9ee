import type { FilterGroup, FilterGroupValue, FilterValue } from '@/components/form/filter/groups'
import type { QueryCondition } from '@/services/endpoints/paging'
import { taskStatus } from '@/utils/codes/taskStatus'

/** Which tasks are listed, by the columns that the platform knows; an empty list chooses all. */
export interface TaskQuery {
  taskStatus: readonly number[]
  taskType: readonly FilterValue[]
  /** Only those of the chosen status that are late. */
  overdue: readonly FilterValue[]
  importanceLevel: readonly FilterValue[]
}

export const tasksIn = (statuses: readonly number[]): TaskQuery => ({
  taskStatus: statuses,
  taskType: [],
  overdue: [],
  importanceLevel: [],
})

const { overdueNotReceived, overdueNotCompleted, pending, processing, completed } = taskStatus

const lateness = [
  { value: 1, label: '逾期未接收', inTime: pending, late: overdueNotReceived },
  { value: 2, label: '逾期未完成', inTime: processing, late: overdueNotCompleted },
]

export function conditionsOf({ overdue, taskType, importanceLevel, ...query }: TaskQuery): QueryCondition[] {
  const statuses = lateness
    .filter(({ value }) => overdue.includes(value))
    .reduce(
      (left, { inTime, late }) => [...left.filter((code) => code !== inTime && code !== late), late],
      [...query.taskStatus],
    )
  return Object.entries({ taskStatus: statuses, taskType, importanceLevel })
    .filter(([, matchValue]) => matchValue.length > 0)
    .map(([column, matchValue]) => ({ column, matchType: 'In', matchValue }))
}

const importances = [
  { label: '一般', value: 10 },
  { label: '次要', value: 20 },
  { label: '重要', value: 30 },
  { label: '紧急', value: 40 },
]

/** What the filter offers. Tasks can be late as long as they are open. */
export function filterGroups(statuses: readonly number[], types: FilterGroup['filterOptions']): FilterGroup[] {
  const late = statuses.includes(completed) ? undefined : lateness.find(({ inTime }) => statuses.includes(inTime))
  return [
    ...(late ? [{ title: '任务状态', key: 'overdue', filterOptions: [late] }] : []),
    { title: '重要等级', key: 'importanceLevel', filterOptions: importances },
    { title: '任务类型', key: 'taskType', filterOptions: types },
  ]
}

/** The query with what was confirmed in the filter. */
export function withFilter({ taskStatus: statuses }: TaskQuery, chosen: readonly FilterGroupValue[]): TaskQuery {
  return { ...tasksIn(statuses), ...Object.fromEntries(chosen.map(({ key, value }) => [key, value])) }
}
