import type { CostItem } from '@/services/endpoints/profit.records'
import { entriesOf } from '@/utils/entriesOf'
import type { CostSettings } from './CostForm'

/** What a station costs, as the platform and as the form call it. */
export const costKinds = [
  { code: 'TotalCost', name: '建站成本', field: 'buildCost' },
  { code: 'MaintenanceCost', name: '运维成本', field: 'maintainCost' },
  { code: 'FinancialCost', name: '融资成本', field: 'financingCost' },
] as const

/** The form lets only the financing cost be empty: one that was never set counts as 0. */
export const itemsOf = (settings: CostSettings): CostItem[] =>
  costKinds.map(({ code, name, field }) => ({ code, name, value: settings[field] ?? '0' }))

export const amountOf = (items: readonly CostItem[] | undefined, wanted: string) =>
  entriesOf(items).find(({ code }) => code === wanted)?.value

export const settingsOf = (items?: readonly CostItem[]): CostSettings =>
  Object.fromEntries(costKinds.map(({ code, field }) => [field, amountOf(items, code)]))
