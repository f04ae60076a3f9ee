const COMPLETED = 50

/** What of a maintenance task decides on its screen. */
export interface TaskParties {
  taskStatus?: number
  loginUserId?: number | string
  initiateUserId?: number | string
  processUserId?: number | string
}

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
