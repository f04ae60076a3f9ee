import { use } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, unstable_TextAncestorContext as WithinText } from 'react-native'

/** Android's own letters, also where the user has chosen others for the whole phone (`plugins/withOwnLook.ts`). */
const OWN = { fontFamily: 'sans-serif' }

/**
 * Some makers let the user change or thicken the letters of the phone. A text without letters of its own would be drawn
 * with those, but measured with Android's, and lose its end. One within another text has the other's.
 */
export const useOwnLetters = (style: StyleProp<TextStyle>): StyleProp<TextStyle> =>
  use(WithinText) ? style : { ...OWN, ...StyleSheet.flatten(style) }
