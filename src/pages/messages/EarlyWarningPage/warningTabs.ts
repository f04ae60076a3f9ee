import type { QueryCondition } from '@/services/endpoints/paging'

/** Whether the warnings are over, as the platform wants it told. */
export type WarningTab = 'false' | 'true'

export const warningTabs: readonly { key: WarningTab; label: string }[] = [
  { key: 'false', label: '当前预警' },
  { key: 'true', label: '历史预警' },
]

export const relieved = (tab: WarningTab): QueryCondition[] => [
  { column: 'relieveFlag', matchType: 'Equals', matchValue: tab === 'true' },
]
