import type { ReactNode } from 'react'

export interface StepItemProps {
  /** The marker of the step. */
  icon: ReactNode | ((state: { index: number; current: number }) => ReactNode)
  /** The label in `HSteps`, the content in `VSteps`. */
  children?: ReactNode
  /** Makes the step of an `HSteps` pressable. */
  onPress?: (index: number) => void
}

/** Declares one step. `HSteps` and `VSteps` read its properties and draw it themselves. */
export function StepItem(_: StepItemProps) {
  return null
}
