import type { QueryCondition } from '@/services/endpoints/paging'
import { Colors } from '@/theme/colors'
import type { HealthColors } from '../health/HealthTag'

const warningColor = [Colors.orange, 'rgba(255, 95, 0, 0.1)'] as const
const normalColor = [Colors.normalStatus, 'rgba(0, 180, 161, 0.1)'] as const
const excellentColor = ['#00C3D8', 'rgba(0, 195, 216, 0.1)'] as const
export const unableColor = ['#8F9094', 'rgba(143, 144, 148, 0.1)'] as const

/** In the order shown. */
export const STATUS_VIEW = [
  {
    key: 'inefficient',
    count: 'inefficientStationCount',
    colors: warningColor,
    rule: '运行效率在同地区低于20%',
  },
  { key: 'good', count: 'goodStationCount', colors: normalColor, rule: '运行效率在同地区20%-85%' },
  {
    key: 'excellent',
    count: 'excellentStationCount',
    colors: excellentColor,
    rule: '运行效率在同地区超过85%',
  },
  {
    key: 'unAnalysis',
    count: 'unAnalysisStationCount',
    colors: unableColor,
    rule: '光伏系统近30天发电量有缺失，无法计算运行健康度',
  },
] as const

export type ClassKey = (typeof STATUS_VIEW)[number]['key']

export const STATUS: HealthColors = Object.fromEntries(STATUS_VIEW.map(({ key, colors }) => [key, colors]))

/** What narrows the list, in the order in which the user asked for it: a part of a name and any number of classes. */
export interface Filter {
  stationName?: string
  healthyStatus?: readonly ClassKey[]
}

/** What is only changed keeps its place; an empty wish is none. */
export function narrow(filter: Filter, wish: Filter): Filter {
  const wishes = Object.entries({ ...filter, ...wish })
  return Object.fromEntries(wishes.filter(([, value]) => value.length > 0))
}

export const conditionsOf = (filter: Filter): QueryCondition[] =>
  Object.entries(filter).map(([column, matchValue]) => ({
    column,
    matchType: column === 'stationName' ? 'Like' : 'In',
    matchValue,
  }))
