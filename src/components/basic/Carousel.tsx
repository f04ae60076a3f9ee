import { useFocusEffect } from '@react-navigation/native'
import { type ReactNode, useCallback, useMemo, useState } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import Animated, { type SharedValue, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { Colors } from '@/theme/index'

/** Milliseconds that a slide stays. */
const STAY = 4000
/** A swipe must be clearly sideways. */
const SIDEWAYS = 12

interface Props {
  width: number
  height: number
  /** Turned by swipes alone; whoever comes back to the screen sees the first slide. */
  byHand?: boolean
  style?: StyleProp<ViewStyle>
  dotsStyle?: StyleProp<ViewStyle>
  dotStyle?: StyleProp<ViewStyle>
  currentDotStyle?: StyleProp<ViewStyle>
  children: ReactNode[]
}

/** Slides that take turns by themselves, in a circle. A swipe turns them, too. */
export function Carousel({ width, height, byHand = false, children, ...look }: Props) {
  const count = children.length
  /** Goes on past the last slide: the first one follows it. */
  const [turn, setTurn] = useState(0)
  const position = useSharedValue(0)
  const turnTo = useCallback(
    (next: number) => {
      setTurn(next)
      position.value = withTiming(next)
    },
    [position],
  )

  useFocusEffect(
    useCallback(() => {
      if (byHand) return
      const timer = setTimeout(turnTo, STAY, turn + 1)
      return () => clearTimeout(timer)
    }, [byHand, turnTo, turn]),
  )
  useFocusEffect(
    useCallback(() => {
      if (!byHand) return
      setTurn(0)
      position.value = 0
    }, [byHand, position]),
  )

  const swipe = useMemo(
    () =>
      Gesture.Pan()
        .enabled(count > 1)
        .activeOffsetX([-SIDEWAYS, SIDEWAYS])
        .failOffsetY([-SIDEWAYS, SIDEWAYS])
        .onUpdate(({ translationX }) => {
          position.value = turn - translationX / width
        })
        .onEnd(({ translationX }) => scheduleOnRN(turnTo, turn - Math.sign(translationX))),
    [turn, turnTo, position, width, count],
  )

  const current = ((turn % count) + count) % count
  return (
    <GestureDetector gesture={swipe} touchAction="pan-y">
      <View style={[styles.window, { width, height }, look.style]}>
        {children.map((slide, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the slides never change places
          <Slide key={index} place={index} count={count} width={width} position={position} hidden={index !== current}>
            {slide}
          </Slide>
        ))}
        {count > 1 && (
          <View style={[styles.dots, look.dotsStyle]}>
            {children.map((_, index) => (
              <View
                // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its place
                key={index}
                style={[styles.dot, look.dotStyle, index === current && [styles.currentDot, look.currentDotStyle]]}
              />
            ))}
          </View>
        )}
      </View>
    </GestureDetector>
  )
}

interface SlideProps {
  place: number
  count: number
  width: number
  position: SharedValue<number>
  hidden: boolean
  children: ReactNode
}

/** Stands in the window, in wait at its right, or has just left it at its left. */
function Slide({ place, count, width, position, hidden, children }: SlideProps) {
  const moved = useAnimatedStyle(() => {
    const ahead = count === 1 ? 1 : (((place - position.value + 1) % count) + count) % count
    return { transform: [{ translateX: (ahead - 1) * width }] }
  })
  return (
    <Animated.View aria-hidden={hidden} style={[StyleSheet.absoluteFill, moved]}>
      {children}
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  window: { overflow: 'hidden' },
  dots: { position: 'absolute', bottom: 10, alignSelf: 'center', flexDirection: 'row', gap: 1 },
  dot: { width: 3, height: 3, borderRadius: 1.5, backgroundColor: Colors.white },
  currentDot: { backgroundColor: '#964C9B' },
})
