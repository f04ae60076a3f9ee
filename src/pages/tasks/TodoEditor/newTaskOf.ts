import type { TodoEditorParams } from '@/components/task/editorParams'
import type { TaskAlarm } from '@/services/endpoints/tasks.records'
import { TASK_TYPE_ENUM } from '@/utils/codes/task'
import { alarmsChosen, devicesChosen, newTask, type TaskFormState } from '../form/taskForm'
import { withImportance } from './choices'

/** Several alarms may become one task. */
export const alarmIdsIn = ({ alarmId }: TodoEditorParams) =>
  String(alarmId ?? '')
    .split(',')
    .filter(Boolean)

/** A new task as its form: empty, or filled in from alarms or an early warning. */
export function newTaskOf(params: TodoEditorParams, alarms: readonly TaskAlarm[] = []): TaskFormState {
  const { isConversion, isWarning, stationId, stationName, alarmLevel, detailedSource, taskSource, user } = params
  const processor = user && { processUserId: user.userId, processUserName: user.userRealName }
  const form: TaskFormState = { ...newTask, detailedSource, taskSource, ...processor }
  if (!isConversion && !isWarning) return form
  const repair = {
    ...form,
    taskType: TASK_TYPE_ENUM.TROUBLE_SHOOTING,
    stationId,
    stationName,
    ...devicesChosen(stationId, []),
  }
  if (isWarning) {
    const { warningId = '', occurTime } = params
    return { ...repair, warningInfo: { warningId, occurTime } }
  }
  const converted = { ...repair, ...alarmsChosen(stationId, alarmIdsIn(params)), conversionAlarm: alarms }
  return alarmLevel === undefined ? converted : withImportance(converted, alarmLevel)
}
