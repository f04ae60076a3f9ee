import { useRoute } from '@react-navigation/native'
import { useMemo, useState } from 'react'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { List, type ListProps } from '@/components/list/List'
import { SearchPage } from '@/components/page/SearchPage'
import { useFlush } from '@/hooks/useFlush'
import type { QueryCondition } from '@/services/endpoints/paging'
import { useWorkspace } from '@/workspace/useWorkspace'
import { type Found, type RenderRow, resultList, useFoundRows } from '../search/resultList'

/** Whatever else is given goes to the list. */
export interface SearchListParams<Row> extends Omit<ListProps<Row>, 'renderItem' | 'queryConditions'> {
  renderItem: RenderRow<Found<Row>>
  placeholder?: string
  /** Gets the typed text as its value. */
  queryCondition: Omit<QueryCondition, 'matchValue'>
  extraQueryConditions?: readonly QueryCondition[]
  defaultSearchValue?: string
  /** Told when nothing is found. */
  emptyMessage?: string
  /** For rows that another screen may change. */
  reloadsOnReturn?: boolean
}

const NONE: readonly QueryCondition[] = []

/** Searches the paged list from which it was opened, on the platform. What a row does is up to the opener. */
export default function SearchList() {
  const { placeholder, defaultSearchValue, ...search } = (useRoute().params ?? {}) as SearchListParams<object>
  const [text, setText] = useState('')
  return (
    <SearchPage placeholder={placeholder} defaultValue={defaultSearchValue} onSearch={setText}>
      {text ? <Results {...search} text={text} /> : null}
    </SearchPage>
  )
}

type ResultsProps = Omit<SearchListParams<object>, 'placeholder' | 'defaultSearchValue'> & { text: string }

function Results({
  text,
  renderItem,
  queryCondition,
  extraQueryConditions = NONE,
  emptyMessage,
  reloadsOnReturn,
  ...list
}: ResultsProps) {
  const { warnsOfNothing } = useWorkspace().search
  const toast = useToast()
  const rows = useFoundRows(renderItem)
  const returns = useFlush()
  const queryConditions = useMemo(
    () => [{ ...queryCondition, matchValue: text }, ...extraQueryConditions],
    [queryCondition, text, extraQueryConditions],
  )
  return (
    <List
      {...list}
      {...resultList}
      {...rows}
      queryConditions={queryConditions}
      refreshTrigger={reloadsOnReturn ? returns : 0}
      fetchResponse={({ data }) => {
        if (warnsOfNothing && emptyMessage && data?.dataList?.length === 0) toast(emptyMessage, SHORT, 'warning')
      }}
    />
  )
}
