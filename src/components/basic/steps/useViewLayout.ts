import { useState } from 'react'
import type { LayoutChangeEvent, LayoutRectangle } from 'react-native'

/** The measured box of a view, and the handler for that view's layout event. */
export function useViewLayout() {
  const [layout, setLayout] = useState<LayoutRectangle>()
  return [layout, (event: LayoutChangeEvent) => setLayout(event.nativeEvent.layout)] as const
}
