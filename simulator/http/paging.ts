import type { PageQuery, PageResult } from '@/services/endpoints/paging'
import { codes, failure } from './answers'

/** The page of the rows that a query asks for; a size of 0 or -1 asks for all. */
export function pageOf<Row>(rows: readonly Row[], { current = 1, size = 10 }: PageQuery): PageResult<Row> {
  const first = size > 0 ? (current - 1) * size : 0
  return { dataList: rows.slice(first, size > 0 ? first + size : undefined), total: rows.length, current }
}

/** The query of a list that may do without pages: then it gets all. */
export const allUnlessPaged = ({ current, size = -1, queryConditions, orders }: PageQuery): PageQuery => ({
  current,
  size,
  queryConditions,
  orders,
})

/** The value that a query asks for in a column. */
export const valueFor = ({ queryConditions = [] }: PageQuery, column: string) =>
  queryConditions.find((condition) => condition.column === column)?.matchValue

/** What a row holds in each column that can be searched; `elsewhere` stands for one that the handler looks at itself. */
type Columns<Row> = Record<string, ((row: Row) => unknown) | typeof elsewhere>

export const elsewhere = Symbol('looked at elsewhere')

function columnIn<Row>(columns: Columns<Row>, name: string) {
  const column = columns[name]
  if (!column) throw failure(codes.refused, `未知字段：${name}`)
  return column === elsewhere ? undefined : column
}

/** The rows that meet all conditions of a query. An empty list of values is no condition. */
export function matching<Row>(rows: readonly Row[], { queryConditions = [] }: PageQuery, columns: Columns<Row>) {
  const tests = queryConditions.flatMap(({ column, matchType, matchValue }) => {
    const read = column.split(',').flatMap((name) => (name ? (columnIn(columns, name) ?? []) : []))
    if (read.length === 0 || (Array.isArray(matchValue) && matchValue.length === 0)) return []
    const fits = (value: unknown): boolean => {
      if (Array.isArray(value)) return value.some(fits)
      if (matchType === 'Like') return String(value).includes(String(matchValue))
      return [matchValue].flat().some((wanted) => String(wanted) === String(value))
    }
    return (row: Row) => read.some((of) => fits(of(row)))
  })
  return rows.filter((row) => tests.every((test) => test(row)))
}

const compare = (one: unknown, other: unknown) =>
  typeof one === 'number' && typeof other === 'number'
    ? one - other
    : String(one ?? '').localeCompare(String(other ?? ''))

/** The rows in the order that a query asks for; rows that are equal in it stay as they were. */
export function sorted<Row>(rows: readonly Row[], { orders = [] }: PageQuery, columns: Columns<Row>) {
  const rules = orders.flatMap(({ column, asc }) => {
    const read = columnIn(columns, column)
    return read ? [(one: Row, other: Row) => compare(read(one), read(other)) * (asc ? 1 : -1)] : []
  })
  return rows.toSorted((one, other) => rules.reduce((order, rule) => order || rule(one, other), 0))
}

/** What a paged list asks for: the rows that meet its conditions, in its order, and of them the page. */
export const answerTo = <Row>(rows: readonly Row[], query: PageQuery, columns: Columns<Row>) =>
  pageOf(sorted(matching(rows, query, columns), query, columns), query)
