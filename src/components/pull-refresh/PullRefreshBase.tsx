import { type ReactNode, useEffect, useMemo, useState } from 'react'
import { StyleSheet, useWindowDimensions, View } from 'react-native'
import { Gesture, GestureDetector, type GestureType } from 'react-native-gesture-handler'
import Animated, {
  Easing,
  useAnimatedReaction,
  useAnimatedStyle,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated'
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets'
import { useEvent } from '@/hooks/useEvent'
import { getEllipseHeightByX } from './ellipse'
import type { RefreshControlSettings } from './MyRefreshControl'
import { PullRefreshState, type PullValues } from './pullState'
import { RefreshControlUI } from './RefreshControlUI'

const MAX_HEIGHT = 120
const LOADING_HEIGHT = 100
const HIDE_DELAY_MS = 800
const slide = { duration: 300, easing: Easing.bezier(0, 0.55, 0.45, 1) }

interface PullRefreshBaseProps extends PullValues {
  /** The gesture of the scrolling element, which goes on while the pull is tracked. */
  scrollGesture: GestureType
  settings: RefreshControlSettings
  children: ReactNode
}

export function PullRefreshBase({ isStart, loadingOffset, scrollGesture, settings, children }: PullRefreshBaseProps) {
  const { refreshing, failed = false, onRefresh, isFullScreenPullRefresh = false, progressViewOffset, theme } = settings
  const max = settings.maxHeight || MAX_HEIGHT
  const min = settings.loadingHeight || LOADING_HEIGHT
  const { width } = useWindowDimensions()
  const capHeight = isFullScreenPullRefresh ? getEllipseHeightByX(width / 2) : 0

  const pullState = useSharedValue(PullRefreshState.UNDETERMINED)
  const hasFailed = useSharedValue(failed)
  const [pulls, setPulls] = useState(0)
  const refresh = useEvent(() => {
    onRefresh?.()
    setPulls(pulls + 1)
  })
  // Each step is told by itself: a refresh may begin and end between two frames, or between two drawings.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a pull whose refresh has already ended is let go too
  useEffect(() => {
    scheduleOnUI(() => {
      'worklet'
      hasFailed.value = failed
      if (refreshing) pullState.value = PullRefreshState.LOADING
      else if (pullState.value === PullRefreshState.LOADING) pullState.value = PullRefreshState.END
    })
  }, [refreshing, failed, pulls, hasFailed, pullState])

  useAnimatedReaction(
    () => pullState.value === PullRefreshState.END,
    (ended, before) => {
      if (!ended || before) return
      loadingOffset.value = withDelay(
        hasFailed.value ? 0 : HIDE_DELAY_MS,
        withTiming(0, slide, () => {
          pullState.value = PullRefreshState.UNDETERMINED
        }),
      )
    },
  )

  /** The finger's travel at the point where the content reached its top. */
  const offsetStart = useSharedValue(0)
  const pan = useMemo(() => {
    const busy = () => {
      'worklet'
      return pullState.value >= PullRefreshState.LOADING
    }
    // Until Android 11 a pulled page may tell that it has scrolled a little.
    const isPulled = () => {
      'worklet'
      return isStart.value || loadingOffset.value > 0
    }
    return (
      Gesture.Pan()
        .simultaneousWithExternalGesture(scrollGesture)
        // What goes sideways belongs to what lies in the page.
        .activeOffsetY(10)
        .failOffsetX([-10, 10])
        .onStart(() => {
          if (busy()) return
          offsetStart.value = 0
          pullState.value = PullRefreshState.START
        })
        .onUpdate(({ translationY }) => {
          if (busy()) return
          if (isPulled()) loadingOffset.value = Math.min(Math.max(translationY - offsetStart.value, 0), max)
          else offsetStart.value = translationY
        })
        .onEnd((_event, success) => {
          if (busy()) return
          if (!isPulled()) return
          const armed = success && loadingOffset.value === max
          loadingOffset.value = withTiming(armed ? min : 0, slide, (finished) => {
            if (!finished) return
            pullState.value = armed ? PullRefreshState.LOADING : PullRefreshState.UNDETERMINED
            if (armed) scheduleOnRN(refresh)
          })
        })
    )
  }, [scrollGesture, pullState, offsetStart, isStart, loadingOffset, max, min, refresh])

  const shift = useAnimatedStyle(() => ({
    transform: [{ translateY: Math.max(loadingOffset.value - capHeight, 0) }],
  }))

  return (
    <View style={styles.frame}>
      <RefreshControlUI
        pullState={pullState}
        hasFailed={hasFailed}
        loadingOffset={loadingOffset}
        isFullScreenPullRefresh={isFullScreenPullRefresh}
        progressViewOffset={progressViewOffset}
        theme={theme}
        max={max}
        min={min}
      />
      <GestureDetector gesture={pan}>
        <Animated.View collapsable={false} style={[styles.fill, shift]}>
          {children}
        </Animated.View>
      </GestureDetector>
    </View>
  )
}

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden' },
  fill: { flex: 1 },
})
