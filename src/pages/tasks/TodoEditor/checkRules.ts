import { TASK_TYPE_ENUM } from '@/utils/codes/task'
import { chosenAlarms, chosenDevices, type TaskFormState } from '../form/taskForm'
import { isWrongLoss } from '../records/dailyReport'

interface VerificationRule {
  verify: (form: TaskFormState) => boolean
  /** Shown when the form does not pass. */
  message: string
}

const hasPushMethod = ({ initiatePushMethods }: TaskFormState) => initiatePushMethods.length > 0

const CreateTodoVerificationRule: readonly VerificationRule[] = [
  { verify: ({ taskType }) => taskType !== '', message: '请选择任务类型' },
  { verify: ({ importanceLevel }) => importanceLevel > -1, message: '请选择重要等级' },
  { verify: ({ processUserId }) => processUserId !== '', message: '请选择处理人' },
  { verify: hasPushMethod, message: '请选择推送方式' },
]
const FinishTodoVerificationRule: readonly VerificationRule[] = [{ verify: hasPushMethod, message: '请输入推送方式' }]

const CreateTodoVerificationRuleAlarm: VerificationRule = {
  verify: (form) => chosenAlarms(form).length > 0,
  message: '请选择运维事项',
}
const CreateTodoVerificationRuleDevice: VerificationRule = {
  verify: (form) => chosenDevices(form).length > 0,
  message: '请选择运维事项',
}

const DailyReportVerificationRule: VerificationRule = {
  verify({ maintainDailyReportContent }) {
    const report = maintainDailyReportContent?.pvReportContent
    return !isWrongLoss(report?.dailyPowerLoss) && !isWrongLoss(report?.dailyNonMaintenancePowerLoss)
  },
  message: '请输入数字',
}

/** What is wrong with the form, or null. */
export function checkRules(
  isProcessing: boolean,
  alarmObjects: boolean,
  objectsRequired: boolean,
  form: TaskFormState,
): string | null {
  const rules = [...(isProcessing ? FinishTodoVerificationRule : CreateTodoVerificationRule)]
  if (form.taskType === TASK_TYPE_ENUM.OPERATION_DAILY) rules.push(DailyReportVerificationRule)
  if (objectsRequired) rules.push(alarmObjects ? CreateTodoVerificationRuleAlarm : CreateTodoVerificationRuleDevice)
  return rules.find(({ verify }) => !verify(form))?.message ?? null
}
