import type { QueryCondition } from '@/services/endpoints/paging'
import { ANY_TYPE } from '../logs/logTypes'

/** Where a text is searched for. */
const SEARCHED = 'stationName,creator'

const search: QueryCondition = { column: SEARCHED, matchType: 'Like', matchValue: '' }

/** The records of a station, a device or all, with a text in them and of one type. */
export function conditionsFor(
  text: string,
  type: string | number = ANY_TYPE,
  outQuery: readonly QueryCondition[] = [],
): QueryCondition[] {
  const conditions = (outQuery.length > 0 ? outQuery : [search]).map((condition) =>
    condition.column === SEARCHED ? { ...condition, matchValue: text } : condition,
  )
  if (type === ANY_TYPE) return conditions
  return [...conditions, { column: 'maintainType', matchType: 'Equals', matchValue: type }]
}

/** What waits to be solved comes first, then the latest. */
export const orders = [
  { asc: true, column: 'resolved' },
  { asc: false, column: 'start_time' },
]
