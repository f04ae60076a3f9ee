import { LinearGradient } from 'expo-linear-gradient'
import { StyleSheet, type ViewStyle } from 'react-native'
import type { LettersWindowProps } from './LettersWindow.types'

/** A gradient that is seen through the letters of a text. */
export function LettersWindow({ letters, style, ...gradient }: LettersWindowProps) {
  return (
    <LinearGradient {...gradient} style={[style, clipped]}>
      {letters(styles.hole)}
    </LinearGradient>
  )
}

// React Native's own styles don't know it.
const clipped = { backgroundClip: 'text' } as ViewStyle

// A text with a position of its own cuts no hole.
const styles = StyleSheet.create({ hole: { color: 'transparent', position: 'static' } })
