import { useRoute } from '@react-navigation/native'
import { useEffect, useMemo, useState } from 'react'
import { FlatList, type FlatListProps, StyleSheet } from 'react-native'
import { QUIET_REASONS, useListMessages } from '@/components/list/useListMessages'
import { Empty } from '@/components/page/Empty'
import { LoadState } from '@/components/page/LoadState'
import { SearchPage } from '@/components/page/SearchPage'
import { useEvent } from '@/hooks/useEvent'
import { useWorkspace } from '@/workspace/useWorkspace'
import type { RenderRow } from '../search/resultList'

/** Whatever else is given goes to the list. */
export interface SimpleSearchListParams<Row, Data = unknown>
  extends Omit<Partial<FlatListProps<Row>>, 'data' | 'renderItem'> {
  /** Called once. */
  getData: () => Promise<{ data?: Data }>
  /** The rows in what was loaded. */
  getDataPath: (data: Data) => readonly Row[] | undefined
  filterFn: (row: Row, text: string) => boolean
  renderItem: RenderRow<Row>
  placeholder?: string
  /** Shows all rows while there is no text. */
  initShowList?: boolean
}

/** Searches rows that are loaded once, by the opener's own test. What a row does is up to the opener. */
export default function SimpleSearchList() {
  const { getData, getDataPath, filterFn, placeholder, initShowList, ...list } = (useRoute().params ??
    {}) as SimpleSearchListParams<unknown>
  const { canShowAll } = useWorkspace().search
  const [text, setText] = useState('')
  const { rows, loading, failed, load } = useRows({ getData, getDataPath })
  const matches = useMemo(() => (text ? rows.filter((row) => filterFn(row, text)) : rows), [rows, text, filterFn])
  return (
    <SearchPage placeholder={placeholder} onSearch={setText}>
      {text || (initShowList && canShowAll) ? (
        <FlatList
          {...list}
          data={matches}
          keyExtractor={(_, index) => String(index)}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={matches.length === 0 && styles.fill}
          ListEmptyComponent={
            loading || failed ? <LoadState failed={failed} onRetry={load} /> : rows.length > 0 ? undefined : <Empty />
          }
        />
      ) : null}
    </SearchPage>
  )
}

function useRows({ getData, getDataPath }: Pick<SimpleSearchListParams<unknown>, 'getData' | 'getDataPath'>) {
  const [rows, setRows] = useState<readonly unknown[]>()
  const [failed, setFailed] = useState(false)
  const onFailure = useListMessages(QUIET_REASONS)
  const load = useEvent(async () => {
    setFailed(false)
    try {
      const { data } = await getData()
      setRows(data ? (getDataPath(data) ?? []) : [])
    } catch (reason) {
      setFailed(true)
      onFailure(reason, 'first')
    }
  })
  useEffect(() => {
    void load()
  }, [load])
  return { rows: rows ?? [], loading: !rows && !failed, failed, load }
}

const styles = StyleSheet.create({ fill: { flexGrow: 1 } })
