import type { AbnormalStations, AbnormalType } from '@/services/endpoints/assets.records'
import type { QueryCondition } from '@/services/endpoints/paging'
import { entriesOf } from '@/utils/entriesOf'
import { abnormalTypes } from './abnormalTypes'

export type StationTab = 'abnormal' | 'normal' | 'total'

export type TypeCounts = Readonly<Record<AbnormalType, number>>

/** How many stations each kind of trouble has, if the answer tells. */
export function countsIn(answer?: Partial<AbnormalStations> | null): TypeCounts | undefined {
  if (!answer?.abnormalStatusStatistics) return undefined
  const statistics = entriesOf(answer.abnormalStatusStatistics)
  const countOf = (type: AbnormalType) => statistics.find(({ abnormalType }) => abnormalType === type)?.abnormalCount
  return Object.fromEntries(abnormalTypes.map(({ key }) => [key, countOf(key) ?? 0])) as TypeCounts
}

/** The kind of trouble that is shown until the user chooses one: the first that any station has. */
export const firstType = (counts?: TypeCounts) => abnormalTypes.find(({ key }) => !counts || counts[key])?.key

const equals = (column: string, matchValue: string): QueryCondition => ({ column, matchType: 'Equals', matchValue })

/** What the list of a tab asks for. */
export function conditionsFor(tab: StationTab, type: AbnormalType | '' = ''): QueryCondition[] {
  return tab === 'total' ? [] : [equals('status', tab), equals('abnormalType', type)]
}
