import { useEffect, useState, useSyncExternalStore } from 'react'
import {
  ActivityIndicator,
  FlatList,
  type FlatListProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native'
import emptySample from '@/assets/img/components/empty-sample.png'
import { PagedRows, type PagedState, type PageResponse } from '@/components/list/PagedRows'
import { failureText } from '@/components/list/useListMessages'
import { RetryButton } from '@/components/page/RetryButton'
import { isBrowser } from '@/platform/system'
import { Empty } from './Empty'
import { Footer } from './Footer'
import { Refresh } from './Refresh'
import { SHORT, useToast } from './Toast'

type PageQuery = PagedRows<unknown>['query']

interface ListProps<Row> extends Omit<FlatListProps<Row>, 'data' | 'style'> {
  /** Fetches one page; a new function begins the list again. */
  getData: (query?: PageQuery) => Promise<PageResponse<Row>>
  /** Whether `getData` is told which page to fetch. */
  pagination?: boolean
  /** Rows a page; read when the list is first shown. */
  size?: number
  beforeRefresh?: () => void
  /** Each new value is called once. */
  onUpdate?: () => void
  style?: StyleProp<ViewStyle>
}

/** Rows that load page by page while the user drags on. */
export function List<Row>({ getData, pagination, size, beforeRefresh, onUpdate, style, ...listProps }: ListProps<Row>) {
  const toast = useToast()
  const source = {
    getData: (query: PageQuery): Promise<PageResponse<Row>> => (pagination ? getData(query) : getData()),
    pagination,
    beforeRefresh,
  }
  const rules = {
    onFailure: (reason: unknown, page: 'first' | 'next') => toast(failureText(reason, page), SHORT, 'warning'),
  }
  const [pages] = useState(() => new PagedRows<Row>(source, rules, size))
  const state = useSyncExternalStore(pages.subscribe, pages.read)
  const [height, setHeight] = useState(0)
  const [contentHeight, setContentHeight] = useState(0)
  const drag = () => {
    pages.dragged = true
  }

  useEffect(() => pages.follow(source, rules))

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new function asks for a reload.
  useEffect(() => void pages.reload(), [pages, getData])

  useEffect(() => onUpdate?.(), [onUpdate])

  return (
    <View style={[styles.box, style]} onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
      <FlatList<Row>
        data={state.rows}
        refreshControl={
          <Refresh refreshing={state.refreshing} onRefresh={() => void pages.refresh()} tintColor="#C8C9CC" />
        }
        ListEmptyComponent={<Nothing {...state} height={height} onRetry={pages.retry} />}
        ListFooterComponent={<End {...state} taller={contentHeight > height} />}
        onEndReached={pages.loadNext}
        onEndReachedThreshold={0.1}
        onScrollBeginDrag={drag}
        // A browser also scrolls without a drag: by wheel and keys.
        onScroll={({ nativeEvent }) => isBrowser && nativeEvent.contentOffset.y > 0 && drag()}
        onContentSizeChange={(_width, newHeight) => setContentHeight(newHeight)}
        style={style}
        {...listProps}
      />
    </View>
  )
}

interface NothingProps extends PagedState<unknown> {
  height: number
  onRetry: () => void
}

function Nothing({ loading, refreshing, failed, height, onRetry }: NothingProps) {
  if (loading && refreshing) return null
  if (loading) return <ActivityIndicator size="large" style={{ height }} />
  if (!failed) return <Empty source={emptySample} desc="暂无数据" style={{ height }} />
  return (
    <View style={[styles.failure, { height }]}>
      <RetryButton onPress={onRetry} />
    </View>
  )
}

function End({ rows, loading, noMore, taller }: PagedState<unknown> & { taller: boolean }) {
  if (rows.length === 0) return null
  if (loading) return <ActivityIndicator size="small" style={styles.more} />
  return noMore && taller ? <Footer style={styles.end} /> : null
}

const styles = StyleSheet.create({
  box: { flex: 1 },
  failure: { alignItems: 'center', justifyContent: 'center', paddingTop: 96 },
  more: { marginTop: 26 },
  end: { marginTop: 10, marginBottom: 42 },
})
