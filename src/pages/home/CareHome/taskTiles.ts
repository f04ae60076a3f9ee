import type { MaintainTaskOverview } from '@/services/endpoints/tasks.records'
import { MISSING } from '@/utils/number'

type TaskCount = keyof MaintainTaskOverview

interface TaskTile {
  type: number
  label: string
  color: string
  background: string
  counts: readonly TaskCount[]
  overdue?: TaskCount
  /** By which the list of tasks is filtered. */
  taskStatus: readonly number[]
}

export const taskTiles: readonly TaskTile[] = [
  {
    type: 30,
    label: '待接收',
    color: 'rgba(255, 141, 0, 1)',
    background: 'rgba(255, 141, 0, 0.06)',
    counts: ['overdueNotReceivedNum', 'pendingNum'],
    overdue: 'overdueNotReceivedNum',
    taskStatus: [10, 30],
  },
  {
    type: 40,
    label: '处理中',
    color: 'rgba(10, 117, 238, 1)',
    background: 'rgba(10, 117, 238, 0.06)',
    counts: ['overdueNotCompletedNum', 'processingNum'],
    overdue: 'overdueNotCompletedNum',
    taskStatus: [20, 40],
  },
  {
    type: 50,
    label: '已完成',
    color: 'rgba(0, 177, 161, 1)',
    background: 'rgba(0, 177, 161, 0.06)',
    counts: ['completedNum'],
    taskStatus: [50],
  },
]

/** What is known of the counts together; "--" when none is. */
export function sumOfTasks(overview: MaintainTaskOverview | undefined, counts: readonly TaskCount[]) {
  const known = counts.map((count) => overview?.[count]).filter((count) => typeof count === 'number')
  return known.length > 0 ? known.reduce((sum, count) => sum + count, 0) : MISSING
}
