import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Carousel } from '@/components/basic/Carousel'
import { Text } from '@/components/text/Text'
import { Colors, Dimension } from '@/theme'
import { Slide } from './Slide'
import type { RankCardItem } from './useRank'

interface Props {
  items: readonly RankCardItem[]
  emptyText: string
}

/** The best of each ranking, one at a time. */
export function Slides({ items, emptyText }: Props) {
  const [width, setWidth] = useState(0)
  const height = Dimension.adaptive(items.length === 1 ? 83 : 100)
  return (
    <View
      style={[styles.window, { minHeight: height }]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {items.length === 0 ? (
        <Text style={styles.empty}>{emptyText}</Text>
      ) : (
        <Carousel
          byHand
          width={width}
          height={height}
          dotsStyle={styles.dots}
          dotStyle={styles.dot}
          currentDotStyle={styles.currentDot}
        >
          {items.map((item) => (
            <Slide key={`${item.stationId}-${item.systemId}`} item={item} />
          ))}
        </Carousel>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  window: { marginTop: 16 },
  dots: { bottom: 0, gap: 6 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: Colors.borderDark },
  currentDot: { backgroundColor: Colors.txtLight },
  empty: { marginTop: 24, fontSize: 14, lineHeight: 20, color: Colors.txtDesc, textAlign: 'center' },
})
