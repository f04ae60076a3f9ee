import { taskStatus } from '@/utils/codes/taskStatus'
import type { MaintainTask } from './endpoints/tasks.records'

export type TaskParties = Partial<Pick<MaintainTask, 'taskStatus' | 'loginUserId' | 'initiateUserId' | 'processUserId'>>

/** A task is open for editing to its initiator and its processor until it is completed. */
export function taskTarget(
  taskId: number | string,
  task: TaskParties,
): { route: keyof ReactNavigation.RootParamList; params: object } {
  const { loginUserId, initiateUserId, processUserId } = task
  const takesPart = loginUserId === initiateUserId || loginUserId === processUserId
  return task.taskStatus === taskStatus.completed || !takesPart
    ? { route: 'OmTaskDetail', params: { taskId, isProcessing: false, editType: 'edit' } }
    : { route: 'TodoEditor', params: { taskId, editType: 'edit' } }
}
