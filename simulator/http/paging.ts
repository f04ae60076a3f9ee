import type { PageQuery, PageResult } from '@/services/endpoints/paging'

/** The page of the rows that a query asks for; a size of -1 asks for all. */
export function pageOf<Row>(rows: readonly Row[], { current = 1, size = 10 }: PageQuery): PageResult<Row> {
  const first = size < 0 ? 0 : (current - 1) * size
  return { dataList: rows.slice(first, size < 0 ? undefined : first + size), total: rows.length, current }
}

/** The value that a query asks for in a column. */
export const valueFor = ({ queryConditions = [] }: PageQuery, column: string) =>
  queryConditions.find((condition) => condition.column === column)?.matchValue

/** What a row holds in each column that can be searched. */
type Columns<Row> = Record<string, (row: Row) => unknown>

/** The rows that meet all conditions of a query; columns that nobody can search are passed over. */
export function matching<Row>(rows: readonly Row[], { queryConditions = [] }: PageQuery, columns: Columns<Row>) {
  const tests = queryConditions.map(({ column, matchType, matchValue }) => {
    const read = column.split(',').flatMap((name) => columns[name] ?? [])
    const fits = (value: unknown): boolean => {
      if (Array.isArray(value)) return value.some(fits)
      if (matchType === 'Like') return String(value).includes(String(matchValue))
      return [matchValue].flat().some((wanted) => String(wanted) === String(value))
    }
    return (row: Row) => read.length === 0 || read.some((column) => fits(column(row)))
  })
  return rows.filter((row) => tests.every((test) => test(row)))
}
