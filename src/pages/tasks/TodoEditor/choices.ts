import { TASK_TYPE_ENUM } from '@/utils/codes/task'
import type { TaskEditorRules } from '@/workspace/tasks'
import { PlannedFinishByImportance } from '../form/taskCodes'
import type { TaskFormState } from '../form/taskForm'

/** An importance, with the time that fits it. */
export const withImportance = (form: TaskFormState, importanceLevel: number): TaskFormState => ({
  ...form,
  plannedCompletionTimeType: PlannedFinishByImportance[importanceLevel] ?? form.plannedCompletionTimeType,
  importanceLevel,
})

const { TROUBLE_SHOOTING, REGULAR_CHECK, DEVICE_CLEAN, OPERATION_DAILY } = TASK_TYPE_ENUM

/** Their processors are on their way when they hear of them. */
const toldByApp: readonly number[] = [TROUBLE_SHOOTING, REGULAR_CHECK, DEVICE_CLEAN, OPERATION_DAILY]

/** The form for another type of task. Devices that were entered by hand go with the list in which they stand. */
export function ofType(form: TaskFormState, taskType: number, rules: TaskEditorRules): TaskFormState {
  const listsByType = taskType === TROUBLE_SHOOTING || !rules.listsObjects
  const keepsEntered = listsByType && rules.typesWithObjects.includes(taskType)
  return {
    ...form,
    taskType,
    ...(!keepsEntered && { maintainTaskDeviceInfos: [] }),
    ...(rules.hasTypedRecords && {
      initiatePushMethods: toldByApp.includes(taskType) ? ['platform', 'app'] : ['platform'],
    }),
  }
}
