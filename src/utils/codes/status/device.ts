import { entriesOf } from '../../entriesOf'
import { DEVICE_STATUS_COLOR_ENUM } from './colors'
import {
  DEVICE_COMMUNICATE_STATUS_ENUM as Communication,
  DEVICE_HEALTH_STATUS_ENUM as Health,
  DEVICE_RUNNING_STATUS_CODE_ENUM as Running,
  DEVICE_STATISTIC_STATUS_CODE_ENUM as Statistic,
} from './enums'
import type { StatusMap, StatusStyle } from './styles'

const { RED, GREEN, ORANGE, GREY } = DEVICE_STATUS_COLOR_ENUM

export const DEVICE_COMMUNICATE_STATUS_MAP: StatusMap = {
  [Communication.ONLINE]: { label: '在线', color: GREEN },
  [Communication.OFFLINE]: { label: '离线', color: GREY },
}

export const DEVICE_HEALTH_STATUS_MAP: StatusMap = {
  [Health.HEALTH]: { label: '健康', color: GREEN },
  [Health.UNHEALTH]: { label: '低效', color: RED },
}

export const DEVICE_RUNNING_STATUS_MAP: StatusMap = {
  [Running.WORKING]: { label: '运行', color: GREEN },
  [Running.FAULT]: { label: '故障', color: RED },
  [Running.UNKNOW]: { label: '未知', color: ORANGE },
  [Running.OFFLINE]: { label: '离线', color: GREY },
  [Running.STANDBY]: { label: '待机', color: ORANGE },
  [Running.STOPPAGE]: { label: '停机', color: ORANGE },
  [Running.DORMANCY]: { label: '休眠', color: GREEN },
  [Running.LIMIT]: { label: '限功率运行', color: GREEN },
}

type StatisticName = 'working' | 'standby' | 'fault' | 'abnormal' | 'offline' | 'stoppage' | 'dormancy'

interface StatisticStyle extends StatusStyle {
  order: number
  /** The name under which the devices in this status are counted. */
  en: StatisticName
  backgroundColor: string
  borderColor: string
}

const counted = (order: number, label: string, color: string, en: StatisticName): StatisticStyle => ({
  order,
  label,
  color,
  en,
  backgroundColor: `${color}10`,
  borderColor: color,
})

export const DEVICE_STATISTIC_STATUS_MAP: StatusMap<StatisticStyle> = {
  [Statistic.WORKING]: counted(0, '运行', GREEN, 'working'),
  [Statistic.STANDBY]: counted(5, '待机', ORANGE, 'standby'),
  [Statistic.FAULT]: counted(2, '故障', RED, 'fault'),
  [Statistic.ABNORMAL]: counted(3, '异常', ORANGE, 'abnormal'),
  [Statistic.OFFLINE]: counted(4, '离线', GREY, 'offline'),
  [Statistic.STOPPAGE]: counted(6, '停机', ORANGE, 'stoppage'),
  [Statistic.DORMANCY]: counted(7, '休眠', GREEN, 'dormancy'),
}

interface StatusCount {
  status: number | string
  count: number
}

/** The platform's counts of devices by status, under the statuses' names. */
export function getSummaryDict(summary?: readonly StatusCount[] | null): Partial<Record<StatisticName, number>> {
  const counts: Partial<Record<StatisticName, number>> = {}
  for (const { status, count } of entriesOf(summary)) {
    const name = DEVICE_STATISTIC_STATUS_MAP[status]?.en
    if (name) counts[name] = count
  }
  return counts
}
