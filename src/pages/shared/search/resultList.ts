import { type ReactElement, useCallback, useEffect, useState } from 'react'
import { type AppEvents, events } from '@/utils/events'

/** Draws one row as the list does from which the search was opened. */
export type RenderRow<Row> = (row: { item: Row; index: number }) => ReactElement | null

/** By this mark the opener's rows know that they stand in a search. */
export type Found<Row> = Row & { isSearchList: true }

/** What both paged search lists tell their list. */
export const resultList = {
  pagination: true,
  size: 10,
  keyExtractor: (_row: unknown, index: number) => String(index),
  keyOf: (row: unknown) => JSON.stringify(row),
  showsVerticalScrollIndicator: false,
} as const

/** The opener's rows, marked, and the latest change to one of them. */
export function useFoundRows<Row>(renderItem: RenderRow<Found<Row>>) {
  const [refreshItemsData, setPatch] = useState<AppEvents['setRefreshItemsData'][0]>()
  useEffect(() => events.on('setRefreshItemsData', setPatch), [])
  const renderFound: RenderRow<Row> = useCallback(
    ({ item, index }) => renderItem({ item: { ...item, isSearchList: true }, index }),
    [renderItem],
  )
  return { renderItem: renderFound, refreshItemsData }
}
