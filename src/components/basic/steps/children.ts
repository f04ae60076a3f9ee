import { type ElementType, isValidElement, type ReactElement, type ReactNode } from 'react'
import { StepItem, type StepItemProps } from '../StepItem'

/** Whether there are children and all of them are elements of this component. */
export function childrenIsSpecFC<Props>(
  children: ReactNode,
  component: ElementType<Props>,
): children is ReactElement<Props> | ReactElement<Props>[] {
  if (children === undefined || children === null) return false
  return [children].flat().every((child) => isValidElement(child) && child.type === component)
}

/** The declared steps; none, and a line in the console, when anything else stands among them. */
export function stepsOf(children: ReactNode): ReactElement<StepItemProps>[] | undefined {
  if (childrenIsSpecFC(children, StepItem)) return [children].flat()
  console.error('Steps direct children must be StepItem.')
  return undefined
}
