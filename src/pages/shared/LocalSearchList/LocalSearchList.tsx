import { useRoute } from '@react-navigation/native'
import { useCallback, useEffect, useRef, useState } from 'react'
import { List, type ListProps } from '@/components/list/List'
import type { PageResponse } from '@/components/list/PagedRows'
import { QUIET_REASONS, useListMessages } from '@/components/list/useListMessages'
import { SearchPage } from '@/components/page/SearchPage'
import { useEvent } from '@/hooks/useEvent'
import { type Found, type RenderRow, resultList, useFoundRows } from '../search/resultList'

/** Whatever else is given goes to the list. */
export interface LocalSearchListParams<Row> extends Omit<ListProps<Row>, 'getData' | 'renderItem'> {
  /** Called once. */
  getData: () => Promise<PageResponse<Row>>
  renderItem: RenderRow<Found<Row>>
  placeholder?: string
  /** The field of a row in which the text is looked for. */
  searchKey?: string
}

/** Searches a list that is loaded once, on the phone. What a row does is up to the opener. */
export default function LocalSearchList() {
  const { placeholder, getData, ...search } = (useRoute().params ?? {}) as LocalSearchListParams<object>
  const [text, setText] = useState('')
  const loadRows = useRowsLoadedOnce(getData)
  return (
    <SearchPage placeholder={placeholder} onSearch={setText}>
      {text ? <Matches {...search} loadRows={loadRows} text={text} /> : null}
    </SearchPage>
  )
}

/** Begins to load before anything is searched. After a failure the next search asks again. */
function useRowsLoadedOnce(getData: LocalSearchListParams<object>['getData']) {
  const rows = useRef<Promise<readonly object[]>>(undefined)
  const onFailure = useListMessages(QUIET_REASONS)
  const fetchRows = async () => {
    try {
      const { data } = await getData()
      return data?.dataList ?? []
    } catch (reason) {
      rows.current = undefined
      throw reason
    }
  }
  const load = useEvent(() => {
    rows.current ??= fetchRows()
    return rows.current
  })
  useEffect(() => {
    load().catch((reason) => onFailure(reason, 'first'))
  }, [load, onFailure])
  return load
}

interface MatchesProps extends Omit<LocalSearchListParams<object>, 'placeholder' | 'getData'> {
  loadRows: () => Promise<readonly object[]>
  text: string
}

function Matches({ loadRows, text, searchKey = 'name', renderItem, ...list }: MatchesProps) {
  const found = useFoundRows(renderItem)
  const search = useCallback(async () => {
    const rows = await loadRows()
    const dataList = rows.filter((row) => {
      const value = (row as Record<string, unknown>)[searchKey]
      return typeof value === 'string' && value.includes(text)
    })
    // All matches stand on one page.
    return { data: { dataList, total: 1 } }
  }, [loadRows, text, searchKey])
  return <List {...list} {...resultList} {...found} getData={search} />
}
