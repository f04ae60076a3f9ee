import { type ReactNode, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Colors } from '@/theme'

interface PagesProps {
  width: number
  /** One a page. */
  children: ReactNode[]
  /** Which page of how many is seen: by round dots, or by bars of which the current one is longer. */
  marks?: 'dots' | 'bars' | 'none'
}

/** Pages side by side, turned by a swipe. */
export function Pages({ width, children, marks = 'dots' }: PagesProps) {
  const [current, setCurrent] = useState(0)
  return (
    <View style={{ width }}>
      <ScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        onScroll={({ nativeEvent }) => setCurrent(Math.round(nativeEvent.contentOffset.x / width))}
      >
        {children.map((page, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the pages never change places
          <View key={index} style={{ width }}>
            {page}
          </View>
        ))}
      </ScrollView>
      {marks !== 'none' && children.length > 1 && (
        <View style={styles.marks}>
          {children.map((_, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a mark is its place
            <View key={index} style={[styles[marks], index === current && styles[`${marks}Current`]]} />
          ))}
        </View>
      )}
    </View>
  )
}

const mark = { height: 6, borderRadius: 3, backgroundColor: Colors.borderDark }

const styles = StyleSheet.create({
  marks: { flexDirection: 'row', justifyContent: 'center', gap: 6, marginVertical: 10 },
  dots: { ...mark, width: 6 },
  dotsCurrent: { backgroundColor: Colors.blue },
  bars: { ...mark, height: 3, width: 8 },
  barsCurrent: { width: 18, backgroundColor: Colors.blue },
})
