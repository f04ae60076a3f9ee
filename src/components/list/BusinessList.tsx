import { type Ref, use, useEffect, useImperativeHandle, useState } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { RefreshContext } from '@/hooks/useLoad'
import { useUpdateEffect } from '@/hooks/useUpdateEffect'
import { CANCELED } from '@/utils/failures'
import { ListBody, type ListViewProps } from './ListBody'
import { PagedRows, type PagedSource } from './PagedRows'
import { useListMessages } from './useListMessages'

export interface BusinessListHandle {
  /** Loads the first page again, with the query that the list was first shown with. */
  updateList: () => void
  setLoading: (loading: boolean) => void
}

export interface BusinessListProps<Row> extends PagedSource<Row>, Omit<ListViewProps<Row>, 'ref'> {
  size?: number
  style?: StyleProp<ViewStyle>
  ref?: Ref<BusinessListHandle>
}

const SILENT = [CANCELED]

/** A paged list that its owner can reload through a handle. */
export function BusinessList<Row>({
  getData,
  pagination,
  queryConditions,
  afterFech,
  fetchResponse,
  beforeRefresh,
  size,
  style,
  ref,
  ...listProps
}: BusinessListProps<Row>) {
  const onFailure = useListMessages(SILENT)
  const source = { getData, pagination, queryConditions, afterFech, fetchResponse, beforeRefresh }
  const rules = { onFailure }
  const [pages] = useState(() => new PagedRows<Row>(source, rules, size))
  const [handle] = useState(() => {
    let loads = 0
    const load = async (from?: typeof source) => {
      loads += 1
      pages.change({ rows: [] })
      await pages.reload(from)
      loads -= 1
    }
    return {
      load,
      updateList: () => {
        if (loads === 0) void load(source)
      },
      setLoading: (loading: boolean) => pages.change({ loading }),
    }
  })
  useImperativeHandle(ref, () => handle, [handle])

  useEffect(() => pages.follow(source, rules))

  // biome-ignore lint/correctness/useExhaustiveDependencies: new conditions ask for a reload.
  useEffect(() => {
    void handle.load()
  }, [handle, queryConditions])
  const { turn, hear } = use(RefreshContext)
  useUpdateEffect(() => {
    hear(pages.refresh(pages.query.current).then(() => !pages.state.failed))
  }, [turn])

  return <ListBody pages={pages} changesRows={Boolean(afterFech)} style={style} listProps={listProps} />
}
