import type { FilterGroupValue } from '@/components/form/filter/groups'
import type { QueryOrder } from '@/services/endpoints/paging'
import { STATION_HEALTHY_STATUS_NAME, type StationHealth } from '@/utils/codes/health'

const classes: readonly StationHealth[] = ['inefficient', 'good', 'excellent', 'unableAnalyze']

export const filterConfig = [
  {
    key: 'status',
    title: '',
    filterOptions: classes.map((value) => ({ label: STATION_HEALTHY_STATUS_NAME[value], value })),
  },
]

/** One condition for all chosen classes, none without any. */
export const conditionsOf = (chosen: readonly FilterGroupValue[]) =>
  chosen.map(({ key, value }) => ({ column: key, matchType: 'In' as const, matchValue: value }))

/** The chosen classes by name. */
export const namesOf = (chosen: readonly FilterGroupValue[]) =>
  filterConfig
    .flatMap(({ filterOptions }) => filterOptions)
    .filter(({ value }) => chosen.some((group) => group.value.includes(value)))
    .map(({ label }) => label)
    .join('、')

export interface SortOption {
  key: string
  value: string
  orders: readonly QueryOrder[]
}

const byRatio = (asc: boolean) => [{ column: 'performanceRatio', asc }]

export const ascFilterConfig: readonly SortOption[] = [
  { key: 'default', value: '默认排序', orders: [] },
  { key: 'asc', value: '系统效率值从高到低', orders: byRatio(false) },
  { key: '-asc', value: '系统效率值从低到高', orders: byRatio(true) },
]
