import type { MaintainTaskOverview } from '@/services/endpoints/tasks.records'
import { Colors } from '@/theme/colors'
import { taskStatus } from '@/utils/codes/taskStatus'
import { MISSING, sumOf } from '@/utils/number'

const { overdueNotReceived, overdueNotCompleted, pending, processing, completed } = taskStatus

type TaskCount = keyof MaintainTaskOverview

export interface TaskTile {
  type: number
  label: string
  color: string
  counts: readonly TaskCount[]
  overdue?: TaskCount
  /** By which the list of tasks is filtered. */
  taskStatus: readonly number[]
}

/** How tasks are counted, by how far they are. */
export const taskTiles: readonly TaskTile[] = [
  {
    type: pending,
    label: '待接收',
    color: '#FF8D00',
    counts: ['overdueNotReceivedNum', 'pendingNum'],
    overdue: 'overdueNotReceivedNum',
    taskStatus: [overdueNotReceived, pending],
  },
  {
    type: processing,
    label: '处理中',
    color: Colors.blue,
    counts: ['overdueNotCompletedNum', 'processingNum'],
    overdue: 'overdueNotCompletedNum',
    taskStatus: [overdueNotCompleted, processing],
  },
  {
    type: completed,
    label: '已完成',
    color: Colors.normalStatus,
    counts: ['completedNum'],
    taskStatus: [completed],
  },
]

/** What is known of the counts together; "--" when none is. */
export const sumOfTasks = (overview: MaintainTaskOverview | undefined, counts: readonly TaskCount[]) =>
  sumOf(...counts.map((count) => overview?.[count])) ?? MISSING
