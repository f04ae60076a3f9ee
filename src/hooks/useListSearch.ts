import type { ReactElement } from 'react'
import type { PageResult, QueryCondition } from '@/services/endpoints/paging'
import type { Endpoint } from '@/services/endpoints/types'
import { useRequest } from '@/services/useRequest'
import { useOpenSearch } from './useOpenSearch'

interface ListSearch<Row> {
  placeholder: string
  /** Where the text is looked for. Several are separated by commas. */
  column: string
  renderItem: (row: { item: Row; index: number }) => ReactElement | null
  extraQueryConditions?: readonly QueryCondition[]
  extraQueryParams?: Readonly<Record<string, unknown>>
  /** For rows that another screen may change. */
  reloadsOnReturn?: boolean
}

/** Opens a page that searches a list on the platform. The list below it goes on loading by itself. */
export function useListSearch<Row>(
  endpoint: Endpoint<PageResult<Row>> | undefined,
  { column, ...search }: ListSearch<Row>,
) {
  const open = useOpenSearch()
  const [, getData] = useRequest(endpoint, { parallel: false })
  return () => open({ ...search, getData, queryCondition: { column, matchType: 'Like' } })
}
