import type { Ref } from 'react'
import { FlatList, type FlatListProps } from 'react-native'
import { GestureDetector } from 'react-native-gesture-handler'
import Animated from 'react-native-reanimated'
import { useRoomAtEnd } from '@/components/page/lowerEdge'
import { PullRefreshBase } from './PullRefreshBase'
import { type PullScrollOptions, usePullScroll } from './usePullScroll'

// Not the engine's own `FlatList`: that makes every single cell an animated view.
const AnimatedList = Animated.createAnimatedComponent(FlatList)

export interface MyFlatListProps<Row>
  extends Omit<FlatListProps<Row>, 'refreshControl' | 'onScroll' | 'CellRendererComponent'>,
    Omit<PullScrollOptions<FlatList<Row>>, 'ref'> {
  ref?: Ref<FlatList<Row>>
}

export function MyFlatList<Row>({
  refreshControl,
  onScroll,
  scrollOffset,
  contentContainerStyle,
  ref,
  ...props
}: MyFlatListProps<Row>) {
  const { settings, scrollRef, handler, pull } = usePullScroll({
    refreshControl,
    onScroll,
    scrollOffset,
    ref: ref as never,
  })
  const view = (
    <AnimatedList
      scrollEventThrottle={16}
      keyboardShouldPersistTaps="handled"
      {...(props as FlatListProps<unknown>)}
      contentContainerStyle={useRoomAtEnd(contentContainerStyle)}
      ref={scrollRef as never}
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
