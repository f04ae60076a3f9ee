import type { ComponentProps } from 'react'
import { LmSwitch } from '@/components/form/LmSwitch'

interface SwitchProps extends Pick<ComponentProps<typeof LmSwitch>, 'value' | 'bgColor' | 'aria-label'> {
  /** A press; the owner turns `value` round itself. */
  onValueChange(): void
}

export function Switch({ onValueChange, ...props }: SwitchProps) {
  return <LmSwitch {...props} onValueChange={() => onValueChange()} />
}
