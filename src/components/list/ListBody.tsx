import { useCallback, useEffect, useState, useSyncExternalStore } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { isBrowser } from '@/platform/system'
import { Empty } from '../Empty'
import { Footer } from '../Footer'
import { LoadingIcon } from '../LoadingIcon'
import { MyFlatList, type MyFlatListProps } from '../pull-refresh/MyFlatList'
import { MyRefreshControl } from '../pull-refresh/MyRefreshControl'
import type { OnScroll } from '../pull-refresh/usePullScroll'
import type { PagedRows, PagedState } from './PagedRows'

export type ListViewProps<Row> = Omit<MyFlatListProps<Row>, 'data' | 'style'>

interface ListBodyProps<Row> {
  pages: PagedRows<Row>
  style?: StyleProp<ViewStyle>
  emptyStyle?: StyleProp<ViewStyle>
  listProps: ListViewProps<Row>
}

/** New rows are drawn in batches; after this time all of them stand there. */
const DRAWING_MS = 200

/** The rows with their pull, their loading, empty and end states. */
export function ListBody<Row>({ pages, style, emptyStyle, listProps }: ListBodyProps<Row>) {
  const state = useSyncExternalStore(pages.subscribe, pages.read)
  const [height, setHeight] = useState(0)
  const [contentHeight, setContentHeight] = useState(0)
  const taller = contentHeight > height
  // biome-ignore lint/correctness/useExhaustiveDependencies: counts anew whenever rows or their height change.
  useEffect(() => {
    if (taller || height === 0) return
    const atRest = setTimeout(pages.fillUp, DRAWING_MS)
    return () => clearTimeout(atRest)
  }, [pages, height, taller, contentHeight, state.rows])

  const onDrag = useCallback(() => {
    pages.dragged = true
  }, [pages])
  const { onScroll } = listProps
  // A browser also scrolls without a drag: by wheel and keys.
  const onBrowserScroll = useCallback<OnScroll>(
    (scroll) => {
      if (scroll.contentOffset.y > 0) onDrag()
      onScroll?.(scroll)
    },
    [onDrag, onScroll],
  )

  return (
    <View style={[styles.frame, style]} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      <MyFlatList<Row>
        data={state.rows}
        refreshControl={<MyRefreshControl refreshing={state.refreshing} onRefresh={pages.refresh} />}
        ListFooterComponent={<EndFooter {...state} taller={taller} />}
        ListEmptyComponent={<Nothing {...state} style={[{ height, flexBasis: 'auto' }, emptyStyle]} />}
        onEndReached={pages.loadNext}
        onEndReachedThreshold={0.05}
        onScrollBeginDrag={onDrag}
        onContentSizeChange={(_width, size) => setContentHeight(size)}
        {...listProps}
        onScroll={isBrowser ? onBrowserScroll : onScroll}
      />
    </View>
  )
}

function Nothing({ loading, refreshing, failed, style }: PagedState<unknown> & { style: StyleProp<ViewStyle> }) {
  if (failed || (loading && refreshing)) return null
  if (!loading) return <Empty style={style} desc="暂无数据" />
  return (
    <View style={[styles.centred, style]}>
      <LoadingIcon type="lottie" size="large" theme="tint" />
    </View>
  )
}

function EndFooter({ rows, loading, noMore, taller }: PagedState<unknown> & { taller: boolean }) {
  if (rows.length === 0) return null
  if (loading) {
    return (
      <View style={[styles.centred, styles.more]}>
        <LoadingIcon type="lottie" size="small" />
      </View>
    )
  }
  return noMore && taller ? <Footer style={styles.end} /> : null
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  centred: { alignItems: 'center', justifyContent: 'center' },
  more: { height: 56 },
  end: { marginTop: 10, marginBottom: 42 },
})
