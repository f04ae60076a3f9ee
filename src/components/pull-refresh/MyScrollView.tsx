import type { Ref } from 'react'
import type { ScrollViewInstance, ScrollViewProps } from 'react-native'
import { GestureDetector } from 'react-native-gesture-handler'
import Animated from 'react-native-reanimated'
import { useRoomAtEnd } from '@/components/page/lowerEdge'
import { PullRefreshBase } from './PullRefreshBase'
import type { RefreshControlElement } from './useNeedPullRefresh'
import { type OnScroll, usePullScroll } from './usePullScroll'

export interface MyScrollViewProps extends Omit<ScrollViewProps, 'refreshControl' | 'onScroll'> {
  refreshControl?: RefreshControlElement
  onScroll?: OnScroll
  ref?: Ref<ScrollViewInstance>
}

export function MyScrollView({ refreshControl, onScroll, contentContainerStyle, ref, ...props }: MyScrollViewProps) {
  const { settings, scrollRef, handler, pull } = usePullScroll({ refreshControl, onScroll, ref })
  const view = (
    <Animated.ScrollView
      scrollEventThrottle={16}
      keyboardShouldPersistTaps="handled"
      {...props}
      contentContainerStyle={useRoomAtEnd(contentContainerStyle)}
      ref={scrollRef}
      onScroll={handler}
    />
  )
  if (!settings) return view
  return (
    <PullRefreshBase {...pull} settings={settings}>
      <GestureDetector gesture={pull.scrollGesture}>{view}</GestureDetector>
    </PullRefreshBase>
  )
}
