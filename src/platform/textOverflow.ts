import type { TextProps } from 'react-native'
import { system } from './system'

/** Properties of a text that may take so many lines. iOS makes it fit by itself, elsewhere `onOverflow` is called. */
export function useTextOverflow(lines: number, onOverflow: () => void): TextProps {
  if (system() === 'ios') return { adjustsFontSizeToFit: true }
  return {
    onTextLayout: ({ nativeEvent }) => {
      if (nativeEvent.lines.length > lines) onOverflow()
    },
  }
}
