import type { ImageSourcePropType } from 'react-native'
import duration from '@/assets/img/alarm/duration.png'
import completed from '@/assets/img/alarm/recovery.png'
import time from '@/assets/img/alarm/time.png'
import warning from '@/assets/img/alarm/warning.png'
import initiator from '@/assets/img/task/initiator.png'
import processor from '@/assets/img/task/processor.png'
import received from '@/assets/img/task/received.png'
import source from '@/assets/img/task/source.png'
import type { MaintainTask, WarningEvaluation } from '@/services/endpoints/tasks.records'
import { convertSeconds } from '@/utils/convert/durations'
import { getMoment } from '@/utils/dates'
import { TASK_ORIGIN } from '../form/taskCodes'

interface DetailFact {
  icon: ImageSourcePropType
  title: string
  content?: string | number
}

const minute = (moment?: string) => getMoment(moment, 'YYYY/MM/DD HH:mm')

/** Who does the work, and when he did what. */
export const progressFacts = (task: MaintainTask): DetailFact[] => [
  { icon: processor, title: '处理人：', content: task.processUserName },
  { icon: initiator, title: '发起人：', content: task.initiateUserName },
  { icon: time, title: '发起时间：', content: minute(task.initiateTime) },
  { icon: received, title: '接收时间：', content: minute(task.receivingTime) },
  { icon: completed, title: '完成时间：', content: minute(task.completionTime) },
  { icon: duration, title: '处理时长：', content: convertSeconds(task.processSeconds) },
  { icon: source, title: '任务来源：', content: TASK_ORIGIN.find(({ value }) => value === task.taskSource)?.label },
]

const systemEfficiencyStatusMap: Readonly<Record<string, string>> = {
  excellent: '优秀',
  good: '良好',
  inefficient: '低效',
}

const maintainStatusMap: Readonly<Record<string, string>> = { qualified: '合格', unqualified: '不合格' }

/** Whether the work has helped a system that gave too little; nothing until the platform knows. */
export function evaluationFacts(evaluation?: WarningEvaluation | null): DetailFact[] {
  if (evaluation?.evaluationStatus !== 'success') return []
  const { systemEfficiency, evaluationBeginDate, evaluationEndDate } = evaluation
  const { systemEfficiencyStatus = '', maintainStatus = '' } = evaluation
  return [
    { icon: warning, title: '系统效率值：', content: systemEfficiency },
    {
      icon: warning,
      title: '时间范围：',
      content: [evaluationBeginDate, evaluationEndDate].filter(Boolean).join('-'),
    },
    { icon: warning, title: '发电状态：', content: systemEfficiencyStatusMap[systemEfficiencyStatus] },
    { icon: warning, title: '运维效果：', content: maintainStatusMap[maintainStatus] },
  ]
}
