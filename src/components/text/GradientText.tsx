import type { LinearGradientProps } from 'expo-linear-gradient'
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native'
import { LettersWindow } from '@/platform/LettersWindow'
import { Text } from './Text'

interface Props extends Partial<Pick<LinearGradientProps, 'colors'>> {
  /** Points in fractions of the text's box. */
  start?: { x: number; y: number }
  end?: { x: number; y: number }
  style?: StyleProp<TextStyle>
  containerStyle?: StyleProp<ViewStyle>
  children?: string
}

/** A text filled with a gradient: from corner to corner unless told otherwise. */
export function GradientText({
  colors = ['rgba(200, 71, 115, 1)', 'rgba(0, 0, 255, 1)'],
  start = { x: 0, y: 0 },
  end = { x: 1, y: 1 },
  style = styles.text,
  containerStyle,
  children,
}: Props) {
  return (
    <LettersWindow
      colors={colors}
      start={start}
      end={end}
      style={containerStyle}
      letters={(over) => <Text style={[style, over]}>{children}</Text>}
    />
  )
}

const styles = StyleSheet.create({ text: { fontSize: 16 } })
