import { LinearGradient } from 'expo-linear-gradient'
import { type ReactNode, useRef, useState } from 'react'
import {
  type ScrollViewInstance,
  type StyleProp,
  StyleSheet,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native'
import { Colors } from '@/theme/index'
import { Sideways } from './Sideways'

type MarkColor = string | { from: string; to: string }

export interface MarkColors {
  current: MarkColor
  other: MarkColor
}

interface PagesProps {
  width: number
  /** One a page. */
  children: ReactNode[]
  /** Which page of how many is seen: by round dots, or by bars (light ones on a picture) of which the current one is longer. */
  marks?: 'dots' | 'bars' | 'lightBars' | 'none'
  /** In place of the marks' own. */
  markColors?: MarkColors
}

/** Pages side by side, turned by a swipe. */
export function Pages({ width, children, marks = 'dots', markColors }: PagesProps) {
  const [current, setCurrent] = useState(0)
  const scroll = useRef<ScrollViewInstance>(null)
  // Where a window is too low for a page, the page can make itself lower.
  const frame = { width, flexShrink: 1 }
  const colorOf = (index: number) => (index === current ? markColors?.current : markColors?.other)
  return (
    <View style={frame}>
      <Sideways
        ref={scroll}
        pagingEnabled
        scrollEventThrottle={32}
        onScroll={({ nativeEvent }) => setCurrent(Math.round(nativeEvent.contentOffset.x / width))}
      >
        {children.map((page, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the pages never change places
          <View key={index} style={frame}>
            {page}
          </View>
        ))}
      </Sideways>
      {marks !== 'none' && children.length > 1 && (
        <View style={styles.marks}>
          {children.map((_, index) => (
            <TouchableOpacity
              // biome-ignore lint/suspicious/noArrayIndexKey: a mark is its place
              key={index}
              role="button"
              aria-label={`第${index + 1}页`}
              onPress={() => scroll.current?.scrollTo({ x: index * width })}
              style={styles.mark}
            >
              <Mark style={[styles[marks], index === current && styles[`${marks}Current`]]} color={colorOf(index)} />
            </TouchableOpacity>
          ))}
        </View>
      )}
    </View>
  )
}

interface MarkProps {
  color?: MarkColor
  style: StyleProp<ViewStyle>
}

const Mark = ({ color, style }: MarkProps) =>
  typeof color === 'object' ? (
    <LinearGradient colors={[color.from, color.to]} start={{ x: 0, y: 1 }} end={{ x: 1, y: 0 }} style={style} />
  ) : (
    <View style={[style, color && { backgroundColor: color }]} />
  )

const mark = { height: 6, borderRadius: 3, backgroundColor: Colors.borderDark }

const styles = StyleSheet.create({
  marks: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  mark: { paddingHorizontal: 3, paddingVertical: 10 },
  dots: { ...mark, width: 6 },
  dotsCurrent: { backgroundColor: Colors.blue },
  bars: { ...mark, height: 3, width: 8 },
  barsCurrent: { width: 18, backgroundColor: Colors.blue },
  lightBars: { ...mark, height: 3, width: 8, backgroundColor: 'rgba(255, 255, 255, 0.4)' },
  lightBarsCurrent: { width: 18, backgroundColor: Colors.white },
})
