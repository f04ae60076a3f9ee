import { Atomic } from '@/theme/index'
import { useWorkspace } from '@/workspace/useWorkspace'
import { Text } from './Text'
import { TextScale, type TextScaleProps } from './TextScale'

/** A figure. */
export function TextNumber({ style, ...props }: TextScaleProps) {
  const { ownSize } = useWorkspace().look.textNumber
  if (ownSize) return <TextScale {...props} style={[Atomic.fontFamilyDIN, { lineHeight: undefined }, style]} />
  const { scale: _scale, size: _size, color: _color, ...textProps } = props
  return <Text {...textProps} style={[Atomic.fontFamilyDIN, style]} />
}
