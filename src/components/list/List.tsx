import { use, useEffect, useRef, useState } from 'react'
import type { FlatList, StyleProp, ViewStyle } from 'react-native'
import { useLoadingSign } from '@/components/dialog/useLoadingSign'
import { useEvent } from '@/hooks/useEvent'
import { RefreshContext } from '@/hooks/useLoad'
import { useUpdateEffect } from '@/hooks/useUpdateEffect'
import type { PageQuery, QueryOrder } from '@/services/endpoints/paging'
import { ListBody, type ListViewProps } from './ListBody'
import { PagedRows, type PagedSource } from './PagedRows'
import { patchRows, type RowPatch } from './patchRows'
import { QUIET_REASONS, useListMessages } from './useListMessages'

export type { RowPatch } from './patchRows'

/** A new value of `getData` or of a query setting, even one equal in content, loads the first page again. */
export interface ListProps<Row> extends PagedSource<Row>, Omit<ListViewProps<Row>, 'ref'> {
  /** Rows a page; read when the list is first shown. */
  size?: number
  orders?: readonly QueryOrder[]
  date?: string
  extraQueryParams?: Readonly<Record<string, unknown>>
  /** Tells a row from all others, where its `keyExtractor` only tells its place. */
  keyOf?: (row: Row) => string
  /** A change to a value other than 0 refreshes. */
  refreshTrigger?: number
  /** After a refresh by the trigger the rows are read from their beginning. Without it the user keeps his place. */
  beginsAnew?: boolean
  /** What lies over the list is being read: the list refreshes without a sign. */
  covered?: boolean
  refreshItemsData?: RowPatch | readonly RowPatch[]
  /** Each new value is called once, then the rows are drawn again. */
  onUpdate?: () => void
  /** Each new value is called once, then the last page is loaded again. */
  onDelete?: (rows: Row[], query: PageQuery) => void
  style?: StyleProp<ViewStyle>
}

export function List<Row>({
  getData,
  pagination,
  queryConditions,
  afterFech,
  fetchResponse,
  beforeRefresh,
  size,
  orders,
  date,
  extraQueryParams,
  keyOf,
  refreshTrigger,
  beginsAnew,
  covered,
  refreshItemsData,
  onUpdate,
  onDelete,
  style,
  ...listProps
}: ListProps<Row>) {
  const sign = useLoadingSign()
  const onFailure = useListMessages(QUIET_REASONS)
  const source = { getData, pagination, queryConditions, afterFech, fetchResponse, beforeRefresh }
  const rules = { keyOf: keyOf ?? listProps.keyExtractor, onFailure, onSettled: sign.close }
  const [pages] = useState(() => new PagedRows<Row>(source, rules, size))
  const { turn, hear } = use(RefreshContext)
  const view = useRef<FlatList<Row>>(null)
  const toTop = () => view.current?.scrollToOffset({ offset: 0, animated: false })
  const retry = useEvent(async () => {
    if (await pages.retry()) toTop()
  })

  useEffect(() => pages.follow(source, rules))

  useEffect(() => {
    Object.assign(pages.query, { queryConditions }, date && { date }, orders && { orders }, extraQueryParams)
  }, [pages, queryConditions, orders, date, extraQueryParams])

  const lastTrigger = useRef(refreshTrigger)
  useUpdateEffect(() => {
    const isTriggered = refreshTrigger !== lastTrigger.current
    lastTrigger.current = refreshTrigger
    // Rows that are told what has changed need not be asked for.
    if (isTriggered ? !refreshTrigger : refreshItemsData) return
    const refresh = async () => {
      if (isTriggered && !covered) sign.show()
      if (isTriggered && beginsAnew) pages.beginsAnew = true
      // It also stands in for a reload that is still under way, such as that of another filter.
      const isAnew = pages.beginsAnew || pages.isOutdated
      const isReplaced = await pages.refresh(isAnew ? 1 : pages.query.current)
      if (isReplaced && isAnew) toTop()
      return !pages.state.failed
    }
    hear(refresh())
  }, [refreshTrigger, turn])

  // biome-ignore lint/correctness/useExhaustiveDependencies: each new value of a setting asks for a reload.
  useEffect(() => {
    const reload = async () => {
      if (pages.state.rows.length > 0) sign.show()
      // What was found is read from its beginning, however far the user had come in the rows before.
      if (await pages.reload()) toTop()
    }
    void reload()
  }, [pages, getData, queryConditions, orders, date, extraQueryParams, sign])

  useEffect(() => {
    if (!onUpdate) return
    onUpdate()
    pages.change({ rows: [...pages.state.rows] })
  }, [pages, onUpdate])

  useEffect(() => {
    if (!onDelete) return
    onDelete(pages.state.rows, pages.query)
    pages.change({ rows: [...pages.state.rows] })
    void pages.reloadLastPage()
  }, [pages, onDelete])

  useEffect(() => {
    if (refreshItemsData) pages.change({ rows: patchRows(pages.state.rows, refreshItemsData) })
  }, [pages, refreshItemsData])

  return (
    <ListBody
      pages={pages}
      onRetry={retry}
      changesRows={Boolean(afterFech || onUpdate || onDelete)}
      style={style}
      listProps={{ ...listProps, ref: view }}
    />
  )
}
