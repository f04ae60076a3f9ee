import type { FaultRepairAssessment } from '@/services/endpoints/tasks.records'
import { DEVICE_STATISTIC_STATUS_MAP } from '@/utils/codes/status'
import { entriesOf } from '@/utils/entriesOf'
import { BLUE, GREEN, RED } from './colors'

/** A piece of a sentence; one with a colour stands out. */
export interface Piece {
  text: string
  color?: string
}

const plain = (...texts: unknown[]): Piece => ({ text: texts.map((text) => text ?? '').join('') })
const figure = (...texts: unknown[]): Piece => ({ ...plain(...texts), color: BLUE })

/** Hours, minutes and seconds, each only where there are some. */
export function workingTime(duration?: number | null): string {
  const seconds = Math.floor(Number(duration) || 0)
  const parts = [
    { count: Math.floor(seconds / 3600), unit: '小时' },
    { count: Math.floor(seconds / 60) % 60, unit: '分钟' },
    { count: seconds % 60, unit: '秒' },
  ]
  return parts.map(({ count, unit }) => (count > 0 ? `${count}${unit}` : '')).join('')
}

/** Two sentences: what was done by whom, and how well it went. */
export function summaryOf(assessment: FaultRepairAssessment, stationName?: string): Piece[][] {
  const { epcTenantName, processUserName, completionTime, deviceCount } = assessment
  const { plannedCompletionTime, processSeconds, timeResult } = assessment
  const statuses = entriesOf(assessment.deviceStatusList)
  return [
    [
      plain(epcTenantName, '-', processUserName, '于'),
      figure(completionTime),
      plain('成功完成了', stationName, '光伏系统'),
      figure(deviceCount, '台'),
      plain('设备的故障检修任务。'),
    ],
    [
      plain('计划完成时间'),
      figure(String(plannedCompletionTime ?? '').replace('h', '小时')),
      plain('，实际处理时长'),
      figure(workingTime(processSeconds)),
      plain('，'),
      { text: timeResult ?? '', color: timeResult === '逾期' ? RED : GREEN },
      plain('完成。经平台监测运维对象'),
      ...statuses.flatMap(({ count, status }, index) => {
        const { label = '', color } = DEVICE_STATISTIC_STATUS_MAP[status] ?? {}
        const end = index === statuses.length - 1 ? '。' : '、'
        return [figure(count, '台'), plain('设备处于'), { text: label, color }, plain('状态', end)]
      }),
    ],
  ]
}
