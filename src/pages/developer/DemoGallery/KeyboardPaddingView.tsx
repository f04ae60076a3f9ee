import { type ReactNode, useEffect, useState } from 'react'
import { Keyboard, View } from 'react-native'

/** Keeps its content above the keyboard. Only iOS tells in time; Android makes the room itself. */
export function KeyboardPaddingView({ children }: { children: ReactNode }) {
  const [space, setSpace] = useState(0)
  useEffect(() => {
    const shown = Keyboard.addListener('keyboardWillShow', ({ endCoordinates }) => setSpace(endCoordinates.height))
    const hidden = Keyboard.addListener('keyboardWillHide', () => setSpace(0))
    return () => {
      shown.remove()
      hidden.remove()
    }
  }, [])
  return <View style={{ flex: 1, paddingBottom: space }}>{children}</View>
}
