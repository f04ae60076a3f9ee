import { cloneElement, isValidElement } from 'react'
import { type LayoutRectangle, View, type ViewProps } from 'react-native'
import type { StepItemProps } from '../StepItem'
import { useViewLayout } from './useViewLayout'

/**
 * The icon of a step and its place in the box around it. An icon that hands its `onLayout` on to a part of itself
 * lets the lines end at that part.
 */
export function useStepIcon(icon: StepItemProps['icon'], index: number, current: number) {
  const [box, onBoxLayout] = useViewLayout()
  const [part, onPartLayout] = useViewLayout()
  const drawn = typeof icon === 'function' ? icon({ index, current }) : icon
  const element = (
    <View onLayout={onBoxLayout}>
      {isValidElement<ViewProps>(drawn) ? cloneElement(drawn, { onLayout: onPartLayout }) : drawn}
    </View>
  )
  const layout: LayoutRectangle | undefined = box && part ? { ...part, x: box.x + part.x, y: box.y + part.y } : box
  return [element, layout] as const
}
