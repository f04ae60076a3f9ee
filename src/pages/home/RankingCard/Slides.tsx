import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { Text } from '@/components/text/Text'
import { Colors, Dimension } from '@/theme'
import { Slide } from './Slide'
import type { RankCardItem } from './useRank'

/** What a swipe must be: clearly sideways. */
const SIDEWAYS = 12

interface Props {
  items: readonly RankCardItem[]
  emptyText: string
}

/** Turned by swipes alone, in a circle; whoever comes back to the screen sees the first slide. */
export function Slides({ items, emptyText }: Props) {
  const [width, setWidth] = useState(0)
  const [turnedTo, setTurnedTo] = useState(0)
  const count = items.length
  const index = turnedTo < count ? turnedTo : 0
  const position = useSharedValue(0)
  const track = useAnimatedStyle(() => ({ transform: [{ translateX: -position.value * width }] }))

  useFocusEffect(
    useCallback(() => {
      setTurnedTo(0)
      position.value = 0
    }, [position]),
  )

  const swipe = useMemo(() => {
    const turn = (distance: number) => {
      const next = (index + (distance < 0 ? 1 : -1) + count) % count
      setTurnedTo(next)
      position.value = withTiming(next)
    }
    return Gesture.Pan()
      .enabled(count > 1)
      .activeOffsetX([-SIDEWAYS, SIDEWAYS])
      .failOffsetY([-SIDEWAYS, SIDEWAYS])
      .onEnd(({ translationX }) => {
        if (translationX !== 0) scheduleOnRN(turn, translationX)
      })
  }, [index, count, position])

  const tags = items[index]?.systems.length ?? 0
  const height = Dimension.adaptive((count === 1 ? 65 : 82) + 18 * tags)
  return (
    <GestureDetector gesture={swipe} touchAction="pan-y">
      <View style={[styles.window, { height }]} onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}>
        {count === 0 && <Text style={styles.empty}>{emptyText}</Text>}
        <Animated.View style={[styles.track, track]}>
          {items.map((item, place) => (
            <View key={`${item.stationId}-${item.systemId}`} style={{ width }} aria-hidden={place !== index}>
              <Slide item={item} />
            </View>
          ))}
        </Animated.View>
        {count > 1 && (
          <View style={styles.dots}>
            {items.map(({ stationId, systemId }, place) => (
              <View key={`${stationId}-${systemId}`} style={[styles.dot, place === index && styles.activeDot]} />
            ))}
          </View>
        )}
      </View>
    </GestureDetector>
  )
}

const styles = StyleSheet.create({
  window: { marginTop: 16, overflow: 'hidden' },
  track: { flexDirection: 'row' },
  dots: { position: 'absolute', bottom: 0, left: 0, right: 0, flexDirection: 'row', justifyContent: 'center', gap: 6 },
  dot: { width: 6, height: 6, borderRadius: 3, backgroundColor: Colors.borderDark },
  activeDot: { backgroundColor: Colors.txtLight },
  empty: { marginTop: 24, fontSize: 14, lineHeight: 20, color: Colors.txtDesc, textAlign: 'center' },
})
