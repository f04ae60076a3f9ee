import { type ReactElement, useRef } from 'react'
import { FlatList, StyleSheet, TouchableOpacity, View } from 'react-native'
import { Dimension } from '@/theme'

/** More dots would not fit beside each other. */
const DOTS = 15

interface Props {
  ids: readonly string[]
  /** The page that is seen. */
  place: number
  onTurn: (place: number) => void
  renderPage: (id: string) => ReactElement
}

/** Pages side by side, as many as there are: only those near the one on show are drawn. */
export function AssetPager({ ids, place, onTurn, renderPage }: Props) {
  const list = useRef<FlatList<string>>(null)
  const width = Dimension.deviceW
  const firstDot = Math.max(0, Math.min(place - (DOTS - 1) / 2, ids.length - DOTS))
  return (
    <>
      <FlatList
        ref={list}
        horizontal
        pagingEnabled
        scrollsToTop={false}
        showsHorizontalScrollIndicator={false}
        data={ids}
        keyExtractor={(id) => id}
        renderItem={({ item }) => <View style={{ width }}>{renderPage(item)}</View>}
        getItemLayout={(_, index) => ({ length: width, offset: index * width, index })}
        initialNumToRender={1}
        windowSize={3}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) =>
          onTurn(Math.min(ids.length - 1, Math.max(0, Math.round(nativeEvent.contentOffset.x / width))))
        }
      />
      <View style={styles.dots}>
        {ids.slice(firstDot, firstDot + DOTS).map((id, index) => (
          <TouchableOpacity
            key={id}
            role="button"
            aria-label={`第${firstDot + index + 1}页`}
            // Far ahead it jumps: each station that is passed would be loaded.
            onPress={() =>
              list.current?.scrollToIndex({
                index: firstDot + index,
                animated: Math.abs(firstDot + index - place) === 1,
              })
            }
            style={styles.touch}
          >
            <View style={[styles.dot, firstDot + index === place && styles.current]} />
          </TouchableOpacity>
        ))}
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  dots: { flexDirection: 'row', justifyContent: 'center', marginTop: 24, marginBottom: 4 },
  touch: { paddingHorizontal: 5, paddingVertical: 16 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: '#D8D8D8' },
  current: { backgroundColor: '#FB5154' },
})
