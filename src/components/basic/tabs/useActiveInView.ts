import { useEffect, useRef } from 'react'
import type { LayoutChangeEvent, ScrollViewInstance } from 'react-native'
import { Dimension } from '@/theme/index'

/** Keeps the active entry of a row in view that scrolls sideways. `inset`: what the row is narrower than the screen. */
export function useActiveInView(activeKey: unknown, inset = 0) {
  const scroll = useRef<ScrollViewInstance>(null)
  const rightEdges = useRef(new Map<unknown, number>())
  const width = Dimension.deviceW - inset

  useEffect(() => reveal(scroll.current, width, rightEdges.current.get(activeKey)), [activeKey, width])

  const onEntryLayout = (key: unknown, { nativeEvent: { layout } }: LayoutChangeEvent) => {
    const rightEdge = layout.x + layout.width
    rightEdges.current.set(key, rightEdge)
    if (key === activeKey) reveal(scroll.current, width, rightEdge)
  }
  return { scroll, onEntryLayout }
}

function reveal(scroll: ScrollViewInstance | null, width: number, rightEdge?: number) {
  // Nothing is active, or it has no place yet.
  if (rightEdge === undefined) return
  scroll?.scrollTo({ x: Math.max(rightEdge - width, 0), animated: true })
}
