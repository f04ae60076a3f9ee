import { useIsFocused, useNavigation } from '@react-navigation/native'
import { useLayoutEffect } from 'react'
import { StatusBar, type StatusBarStyle } from 'react-native'
import { system } from '@/platform/system'

/** The status bar belongs to the screen in front: one that is still open below or beside it has no say. */
export function PageStatusBar({ barStyle }: { barStyle: StatusBarStyle }) {
  const navigation = useNavigation()
  const inFront = useIsFocused()

  // Where there is a stack, an iPhone asks its screen and not `StatusBar`. Tabs lie within such a screen.
  useLayoutEffect(() => {
    if (!inFront || system() !== 'ios') return
    const screen = navigation.getState()?.type === 'stack' ? navigation : navigation.getParent()
    screen?.setOptions({ statusBarStyle: barStyle === 'light-content' ? 'light' : 'dark' })
  }, [navigation, inFront, barStyle])

  return inFront ? <StatusBar barStyle={barStyle} /> : null
}
