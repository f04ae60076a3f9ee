import { type Ref, useEffect, useImperativeHandle, useMemo } from 'react'
import type { NativeScrollEvent, ScrollViewInstance } from 'react-native'
import { Gesture } from 'react-native-gesture-handler'
import {
  type SharedValue,
  scrollTo,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useSharedValue,
} from 'react-native-reanimated'
import { scheduleOnRN } from 'react-native-worklets'
import { keepPull } from '@/platform/overscroll'
import { type RefreshControlElement, useNeedPullRefresh } from './useNeedPullRefresh'

/** Told the scroll's measures themselves, without an event around them. */
export type OnScroll = (scroll: NativeScrollEvent) => void

export interface PullScrollOptions<Element> {
  refreshControl?: RefreshControlElement
  onScroll?: OnScroll
  /** Follows the scroll without a drawing, such as for a head that moves with the content. */
  scrollOffset?: SharedValue<number>
  ref?: Ref<Element>
}

/** What a scrolling view needs to be pulled: its place, its gesture and the scroll handler that keeps it at its top. */
export function usePullScroll<Element extends ScrollViewInstance>({
  refreshControl,
  onScroll,
  scrollOffset,
  ref,
}: PullScrollOptions<Element>) {
  const pulls = useNeedPullRefresh(refreshControl)
  const scrollRef = useAnimatedRef<Element>()
  const isStart = useSharedValue(true)
  const loadingOffset = useSharedValue(0)
  const scrollGesture = useMemo(() => Gesture.Native(), [])
  const handler = useAnimatedScrollHandler((event) => {
    if (pulls) {
      isStart.value = event.contentOffset.y <= 0
      if (loadingOffset.value > 0) scrollTo(scrollRef, 0, 0, false)
    }
    if (scrollOffset) scrollOffset.value = event.contentOffset.y
    if (onScroll) scheduleOnRN(onScroll, event)
  })
  useImperativeHandle(ref, () => scrollRef.current as Element, [scrollRef])
  useEffect(() => (pulls ? keepPull(scrollRef.current) : undefined), [pulls, scrollRef])
  return {
    settings: pulls ? refreshControl?.props : undefined,
    scrollRef,
    handler,
    pull: { isStart, loadingOffset, scrollGesture },
  }
}
