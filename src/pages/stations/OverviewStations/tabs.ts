import type { ServiceFilterResult } from '@/components/form/FilterModal'
import type { QueryCondition } from '@/services/endpoints/paging'
import type { BuildStep } from '../buildSteps'

/** What the conditions of the lists call the state of construction that each tab shows. */
const stateIn = { running: 'running', debugging: 'adjusting', building: 'construction' } as const

export type AssetTab = keyof typeof stateIn

/** The tabs, each with its number of stations as soon as that is known. */
export function getTabs(running?: number | null, constructing?: number | null, debugging?: number | null) {
  const tab = (key: AssetTab, word: string, count?: number | null) => ({ key, label: [word, count].join(' ').trim() })
  return [
    tab('running', '运行中', running),
    tab('debugging', '调试中', debugging),
    tab('building', '建设中', constructing),
  ]
}

const equals = (column: string, matchValue: string): QueryCondition => ({ column, matchType: 'Equals', matchValue })

/** What the list of a tab asks for; only stations that are being built are told apart by period. */
export const getQueryConditions = (
  tab: AssetTab,
  period: BuildStep,
  { service, address }: ServiceFilterResult,
): QueryCondition[] => [
  ...service.map((key) => equals(key, 'true')),
  ...(address ? [equals('district', address)] : []),
  ...(tab === 'building' ? [equals('periodCode', period)] : []),
  equals('statusOfConstruction', stateIn[tab]),
]
