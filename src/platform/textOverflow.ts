import type { TextProps } from 'react-native'

/** Properties of a text that may take so many lines. Phones make it fit by themselves, elsewhere `onOverflow` is called. */
export const useTextOverflow = (_lines: number, _onOverflow: () => void): TextProps => ({ adjustsFontSizeToFit: true })
