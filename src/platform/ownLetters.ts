import type { StyleProp, TextStyle } from 'react-native'

/** iPhones and browsers measure a text as they draw it. */
export const useOwnLetters = (style: StyleProp<TextStyle>) => style
