import type { MaintainTask } from '@/services/endpoints/tasks.records'
import { convertSeconds } from '@/utils/convert/durations'
import { getMoment } from '@/utils/dates'
import { MISSING } from '@/utils/number'
import { PushMethodsOptions, TASK_ORIGIN } from '../form/taskCodes'
import type { TaskDetailCellProps } from './TaskDetailCell'

const minute = (moment?: string) => getMoment(moment, 'YYYY.MM.DD HH:mm')

const pushMethodsOf = ({ pushMethods }: MaintainTask) =>
  Array.isArray(pushMethods)
    ? pushMethods.flatMap((method) => PushMethodsOptions.find(({ key }) => key === method)?.value ?? []).join('/')
    : MISSING

/** Who does the work, when he did what, and how it came to him; two to a line. */
export const progressCells = (task: MaintainTask): TaskDetailCellProps[] => [
  { label: '处理人：', value: task.processUserName },
  { label: '发起人：', value: task.initiateUserName },
  { label: '发起时间：', value: minute(task.initiateTime) },
  { label: '接收时间：', value: minute(task.receivingTime) },
  { label: '完成时间：', value: task.completionTime && minute(task.completionTime) },
  { label: '处理时长：', value: task.processSeconds ? convertSeconds(task.processSeconds) : task.processSeconds },
  { label: '任务来源：', value: TASK_ORIGIN.find(({ value }) => value === task.taskSource)?.label },
  { label: '推送方式：', value: pushMethodsOf(task) },
]
