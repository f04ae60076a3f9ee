import type { TextProps } from 'react-native'
import { Text } from '@/components/text/Text'
import { Atomic } from '@/theme'

/** A figure; its face can't be changed. */
export function TextNumber({ style, ...props }: TextProps) {
  return <Text {...props} style={[style, Atomic.fontFamilyDIN]} />
}
