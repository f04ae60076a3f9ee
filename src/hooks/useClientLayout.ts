import { useState } from 'react'
import type { LayoutChangeEvent, LayoutRectangle } from 'react-native'
import { useEvent } from './useEvent'

/** The measured box of the view that the handler is given to. It stands while another screen covers the view. */
export function useClientLayout(onMeasured?: (layout: LayoutRectangle) => void) {
  const [layout, setLayout] = useState<LayoutRectangle>({ width: 0, height: 0, x: 0, y: 0 })
  const onLayout = useEvent(({ nativeEvent }: Partial<LayoutChangeEvent>) => {
    const measured = nativeEvent?.layout
    // In a browser a covered view is measured as nothing at all.
    if (!measured || (measured.width === 0 && measured.height === 0)) return
    setLayout(measured)
    onMeasured?.(measured)
  })
  return [layout, onLayout] as const
}
