import { TASK_TYPE_ENUM } from '@/utils/codes/task'
import type { TaskEditorRules } from '@/workspace/tasks'
import { chosenAlarms, chosenDevices, type TaskFormState } from '../form/taskForm'
import { sentReport } from '../records/dailyReport'

const MANUAL = 10
const ALARM = 20
const WARNING = 30

/** What the platform takes of a task when it is created and when it changes. */
const written = (form: TaskFormState, { typesWithObjects }: TaskEditorRules) => ({
  processUserId: form.processUserId,
  initiateRemark: form.initiateRemark,
  plannedCompletionTimeType: form.plannedCompletionTimeType,
  importanceLevel: form.importanceLevel,
  maintainTaskDeviceInfos: form.maintainTaskDeviceInfos,
  ...(typesWithObjects.includes(Number(form.taskType)) && { deviceIds: chosenDevices(form) }),
  ...(form.detailedSource === WARNING && form.warningInfo && { warningIds: [form.warningInfo.warningId] }),
  ...(form.taskType === TASK_TYPE_ENUM.OPERATION_DAILY && {
    maintainDailyReportContent: sentReport(form.maintainDailyReportContent),
  }),
})

/** A new task, but for its pictures and where the phone is. */
export const createBody = (form: TaskFormState, rules: TaskEditorRules) => ({
  ...written(form, rules),
  taskType: form.taskType,
  stationId: form.stationId,
  stationName: form.stationName,
  pushMethods: form.initiatePushMethods,
  detailedSource: form.detailedSource ?? MANUAL,
  taskSource: form.taskSource ?? MANUAL,
  ...(form.detailedSource === ALARM && { alarmIds: chosenAlarms(form) }),
})

/** Whatever becomes of a task: nothing names what its people do with it. */
export const updateBody = (form: TaskFormState, rules: TaskEditorRules) => ({
  ...written(form, rules),
  id: form.id,
  processRemark: form.processRemark,
  ...(rules.alarmSources.includes(Number(form.detailedSource)) && { alarmIds: chosenAlarms(form) }),
})
