import { useState } from 'react'
import type { LayoutChangeEvent, LayoutRectangle } from 'react-native'
import { useEvent } from './useEvent'

/** The measured box of the view that the handler is given to. */
export function useClientLayout(onMeasured?: (layout: LayoutRectangle) => void) {
  const [layout, setLayout] = useState<LayoutRectangle>({ width: 0, height: 0, x: 0, y: 0 })
  const onLayout = useEvent(({ nativeEvent }: Partial<LayoutChangeEvent>) => {
    if (!nativeEvent) return
    setLayout(nativeEvent.layout)
    onMeasured?.(nativeEvent.layout)
  })
  return [layout, onLayout] as const
}
