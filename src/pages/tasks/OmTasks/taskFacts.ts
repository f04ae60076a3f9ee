import type { ImageSourcePropType } from 'react-native'
import duration from '@/assets/img/alarm/duration.png'
import station from '@/assets/img/alarm/station.png'
import system from '@/assets/img/alarm/system.png'
import time from '@/assets/img/alarm/time.png'
import initiator from '@/assets/img/task/initiator.png'
import planned from '@/assets/img/task/planned.png'
import processor from '@/assets/img/task/processor.png'
import type { MaintainTask } from '@/services/endpoints/tasks.records'
import { taskStatus } from '@/utils/codes/taskStatus'
import { convertSeconds } from '@/utils/convert/durations'
import { getMoment } from '@/utils/dates'

interface TaskFact {
  icon: ImageSourcePropType
  title: string
  content?: string
}

const minute = (moment?: string) => getMoment(moment, 'YYYY/MM/DD HH:mm')

/** The rows of a task's card. */
export const taskFacts = (task: MaintainTask, hasSystems: boolean): TaskFact[] => [
  { icon: station, title: '场站名称：', content: hasSystems ? task.projectName : task.stationName },
  ...(hasSystems ? [{ icon: system, title: '系统名称：', content: task.stationName }] : []),
  { icon: initiator, title: '发起人：', content: task.initiateUserName },
  { icon: processor, title: '处理人：', content: task.processUserName },
  { icon: time, title: '发起时间：', content: minute(task.initiateTime) },
  task.taskStatus === taskStatus.completed
    ? { icon: duration, title: '处理时长：', content: convertSeconds(task.processSeconds) }
    : { icon: planned, title: '计划完成时间：', content: minute(task.plannedCompletionTime) },
]
