import { Atomic } from '@/theme/index'
import { TextToast, type TextToastProps } from './TextToast'

/** A figure that explains itself when it is missing. */
export function TextNumberToast({ style, ...props }: TextToastProps) {
  return <TextToast {...props} style={[Atomic.fontFamilyDIN, style]} />
}
