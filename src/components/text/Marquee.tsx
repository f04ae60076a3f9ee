import { useState } from 'react'
import { type LayoutChangeEvent, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native'
import Animated from 'react-native-reanimated'
import { Text } from './Text'

/** Milliseconds for each letter. */
const PACE = 200
/** Between the end of the text and its next beginning. */
const GAP = 50

interface Props {
  style?: StyleProp<TextStyle>
  children: string
}

/** A line that runs past when it is longer than its place, over and over. */
export function Marquee({ style, children }: Props) {
  const [room, setRoom] = useState(0)
  const [length, setLength] = useState(0)
  const widthTo = (set: (width: number) => void) => (event: LayoutChangeEvent) => set(event.nativeEvent.layout.width)
  const runs = room > 0 && length > room
  return (
    <View style={styles.window} onLayout={widthTo(setRoom)}>
      <Animated.View style={[styles.track, runs && running(length + GAP, PACE * children.length)]}>
        <Text numberOfLines={1} style={style} onLayout={widthTo(setLength)}>
          {children}
        </Text>
        {runs && (
          <Text aria-hidden numberOfLines={1} style={style}>
            {children}
          </Text>
        )}
      </Animated.View>
    </View>
  )
}

// Not in the toolkit's own style sheet: in a browser that drops animations.
const running = (distance: number, duration: number) =>
  ({
    animationName: { from: { transform: [{ translateX: 0 }] }, to: { transform: [{ translateX: -distance }] } },
    animationDuration: `${duration}ms`,
    animationIterationCount: 'infinite',
    animationTimingFunction: 'linear',
  }) as const

const styles = StyleSheet.create({
  window: { flex: 1, overflow: 'hidden' },
  // Wide enough for any text to stand in one line.
  track: { flexDirection: 'row', gap: GAP, width: 100_000 },
})
