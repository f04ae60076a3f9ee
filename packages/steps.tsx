import type { ComponentProps } from 'react'
import { HSteps as KitHSteps } from '@/components/basic/HSteps'
import { VSteps as KitVSteps } from '@/components/basic/VSteps'

export { StepItem } from '@/components/basic/StepItem'

export const STEP_LINE_COLORS = { stepLineDefault: '#DCDEE0', stepLineActive: '#0A75EE' }

const lines = { lineColor: STEP_LINE_COLORS.stepLineDefault, activeLineColor: STEP_LINE_COLORS.stepLineActive }

/** Steps in a row; they can't be pressed. */
export function HSteps(props: Omit<ComponentProps<typeof KitHSteps>, 'pressable'>) {
  return <KitHSteps {...lines} {...props} pressable={false} />
}

export function VSteps(props: ComponentProps<typeof KitVSteps>) {
  return <KitVSteps {...lines} {...props} />
}
