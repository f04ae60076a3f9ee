import { useCallback, useEffect, useRef, useState, useSyncExternalStore } from 'react'
import {
  type ListRenderItem,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import { Empty } from '@/components/page/Empty'
import { Footer } from '@/components/page/Footer'
import { LoadingIcon } from '@/components/page/LoadingIcon'
import { LoadState } from '@/components/page/LoadState'
import { useLowerEdge } from '@/components/page/lowerEdge'
import { RetryButton } from '@/components/page/RetryButton'
import { MyFlatList, type MyFlatListProps } from '@/components/pull-refresh/MyFlatList'
import { MyRefreshControl } from '@/components/pull-refresh/MyRefreshControl'
import type { OnScroll } from '@/components/pull-refresh/usePullScroll'
import { isBrowser } from '@/platform/system'
import { ListRow } from './ListRow'
import { openRow } from './openRow'
import type { PagedRows, PagedState } from './PagedRows'

export type ListViewProps<Row> = Omit<
  MyFlatListProps<Row>,
  'data' | 'style' | 'onScrollBeginDrag' | 'onScrollEndDrag' | 'onMomentumScrollEnd'
>

interface ListBodyProps<Row> {
  pages: PagedRows<Row>
  onRetry?: () => void
  /** The owner may change rows in place: a new list of them is drawn anew from top to bottom. */
  changesRows: boolean
  style?: StyleProp<ViewStyle>
  listProps: ListViewProps<Row>
}

/** New rows are drawn in batches; after this time all of them stand there. */
const DRAWING_MS = 200

/** The rows with their pull, their loading, empty, failure and end states. */
export function ListBody<Row>({ pages, onRetry = pages.retry, changesRows, style, listProps }: ListBodyProps<Row>) {
  const state = useSyncExternalStore(pages.subscribe, pages.read)
  useEffect(() => pages.leave, [pages])
  const [height, setHeight] = useState(0)
  const contentHeight = useRef(0)
  const [taller, setTaller] = useState(false)
  // biome-ignore lint/correctness/useExhaustiveDependencies: counts anew whenever the rows change.
  useEffect(() => {
    if (taller || height === 0) return
    let isOver = false
    const fillUp = () => {
      if (!isOver && contentHeight.current <= height) void pages.fillUp()
    }
    // A busy phone may need longer for the picture that tells how high the rows are.
    const atRest = setTimeout(() => requestAnimationFrame(() => setTimeout(fillUp)), DRAWING_MS)
    return () => {
      isOver = true
      clearTimeout(atRest)
    }
  }, [pages, height, taller, state.rows])

  const onDrag = useCallback(() => {
    pages.dragged = true
    openRow.close()
  }, [pages])
  // The list itself tells its end but once for each height of its content.
  const goOnAtEnd = useCallback(
    ({ contentOffset, layoutMeasurement, contentSize }: NativeScrollEvent) => {
      if (contentOffset.y + layoutMeasurement.height >= contentSize.height - 1) void pages.loadNext()
    },
    [pages],
  )
  const onRest = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => goOnAtEnd(nativeEvent)
  const { onScroll, renderItem, extraData, progressViewOffset = 0 } = listProps
  const visibleHeight = height - progressViewOffset - useLowerEdge()
  // A browser also scrolls without a drag: by wheel and keys, which may reach the end before this is heard of.
  const onBrowserScroll = useCallback<OnScroll>(
    (scroll) => {
      if (scroll.contentOffset.y > 0) {
        onDrag()
        goOnAtEnd(scroll)
      }
      onScroll?.(scroll)
    },
    [onDrag, goOnAtEnd, onScroll],
  )
  const changed = changesRows && state.rows
  // biome-ignore lint/correctness/useExhaustiveDependencies: its new identity draws the rows again.
  const draw = useCallback<ListRenderItem<Row>>((row) => renderItem?.(row) ?? null, [renderItem, extraData, changed])
  const drawRow = useCallback<ListRenderItem<Row>>((row) => <ListRow {...row} draw={draw} />, [draw])

  return (
    <View
      style={[styles.frame, style]}
      onLayout={({ nativeEvent: { layout } }) => {
        setHeight(layout.height)
        setTaller(contentHeight.current > layout.height)
      }}
    >
      <MyFlatList<Row>
        data={state.rows}
        refreshControl={
          <MyRefreshControl
            refreshing={state.refreshing}
            failed={Boolean(state.failed)}
            onRefresh={pages.refresh}
            progressViewOffset={progressViewOffset}
          />
        }
        ListFooterComponent={<EndFooter {...state} taller={taller} onRetry={onRetry} />}
        ListEmptyComponent={
          <Nothing {...state} onRetry={onRetry} style={[styles.nothing, { minHeight: visibleHeight }]} />
        }
        onEndReached={pages.loadNext}
        onEndReachedThreshold={0.05}
        onContentSizeChange={(_width, size) => {
          contentHeight.current = size
          // Without rows it is the placeholder that fills the list.
          setTaller(state.rows.length > 0 && size > height)
        }}
        {...listProps}
        onScrollBeginDrag={onDrag}
        onScrollEndDrag={onRest}
        onMomentumScrollEnd={onRest}
        renderItem={drawRow}
        onScroll={isBrowser ? onBrowserScroll : onScroll}
      />
    </View>
  )
}

interface StateProps extends PagedState<unknown> {
  onRetry: () => void
}

function Nothing({ loading, refreshing, failed, onRetry, style }: StateProps & { style: StyleProp<ViewStyle> }) {
  if (loading && refreshing) return null
  if (!loading && !failed) return <Empty style={style} desc="暂无数据" />
  return <LoadState failed={failed !== undefined} onRetry={onRetry} style={style} />
}

function EndFooter({ rows, loading, noMore, failed, onRetry, taller }: StateProps & { taller: boolean }) {
  if (rows.length === 0) return null
  if (loading || failed === 'next') {
    return (
      <View style={styles.more}>
        {loading ? <LoadingIcon type="lottie" size="small" /> : <RetryButton onPress={onRetry} />}
      </View>
    )
  }
  return noMore && taller ? <Footer style={styles.end} /> : null
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  nothing: { backgroundColor: 'transparent' },
  more: { height: 56, alignItems: 'center', justifyContent: 'center' },
  end: { marginTop: 10, marginBottom: 42 },
})
