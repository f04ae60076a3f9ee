import type { MaintainTask } from '../endpoints/tasks.records'

const COMPLETED = 50

type TaskParties = Pick<MaintainTask, 'taskStatus' | 'loginUserId' | 'initiateUserId' | 'processUserId'>

/** A task is open for editing to its initiator and its processor until it is completed. */
export function taskTarget(
  taskId: number | string,
  task: TaskParties,
): { route: keyof ReactNavigation.RootParamList; params: object } {
  const { taskStatus, loginUserId, initiateUserId, processUserId } = task
  const takesPart = loginUserId === initiateUserId || loginUserId === processUserId
  return taskStatus === COMPLETED || !takesPart
    ? { route: 'OmTaskDetail', params: { taskId, isProcessing: false, editType: 'edit' } }
    : { route: 'TodoEditor', params: { taskId, editType: 'edit' } }
}
