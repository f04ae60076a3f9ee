export interface QueryCondition {
  /** A field name; for "Like" over several fields, their names joined by ",". */
  column: string
  matchType: 'Equals' | 'Like' | 'In' | ''
  matchValue: string | number | boolean | readonly (string | number | boolean)[] | Readonly<Record<string, never>>
  ignoreCase?: boolean
}

export interface QueryOrder {
  column: string
  asc: boolean
}

/** The request of a paged list. */
export interface PageQuery {
  /** Counted from 1. */
  current?: number
  /** Rows a page; -1 asks for all. */
  size?: number
  pageSize?: number
  total?: number
  queryConditions?: readonly QueryCondition[]
  orders?: readonly QueryOrder[]
  date?: string
  ignoreCase?: boolean
  [extra: string]: unknown
}

export interface PageResult<Row> {
  dataList: Row[]
  total?: number
  current?: number
}
