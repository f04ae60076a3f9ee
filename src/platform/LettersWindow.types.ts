import type { LinearGradientProps } from 'expo-linear-gradient'
import type { ReactElement } from 'react'
import type { StyleProp, TextStyle, ViewStyle } from 'react-native'

export interface LettersWindowProps extends Pick<LinearGradientProps, 'colors' | 'start' | 'end'> {
  /** Draws the text in its own style, with the given one over it. */
  letters: (over?: TextStyle) => ReactElement
  style?: StyleProp<ViewStyle>
}
