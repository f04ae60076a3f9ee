import { StyleSheet, type TextProps } from 'react-native'
import { token } from '@/theme/index'
import { Text } from './Text'

const { typescale } = token.typography

export interface TextScaleProps extends TextProps {
  scale?: keyof typeof typescale
  size?: 'large' | 'medium' | 'small'
  color?: string
}

/** Text in one of the app's typography styles; the style `false` or `null` drops all styling. */
export function TextScale({ scale = 'body', size = 'medium', color = 'black', style, ...props }: TextScaleProps) {
  if (style === false || style === null) return <Text {...props} />
  // Flattened, because a browser skips an undefined value in a list: a caller could not take the line height away.
  return <Text {...props} style={StyleSheet.flatten([{ color }, typescale[scale][size], style])} />
}
