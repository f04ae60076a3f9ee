import type { ServiceFilterResult } from '@/components/form/FilterModal'
import type { QueryCondition } from '@/services/endpoints/paging'

/** The platform expects a first condition even where there is none. */
const blank: QueryCondition = { column: '', matchType: '', matchValue: {} }

export const everyStation = [blank]

const like = (column: string, matchValue: string): QueryCondition => ({ column, matchType: 'Like', matchValue })

/** What the lists ask for when a filter is confirmed. */
export const conditionsOf = ({ service, address }: ServiceFilterResult): QueryCondition[] => [
  blank,
  ...service.map((key) => like(key, 'true')),
  ...(address ? [like('district', address)] : []),
]
