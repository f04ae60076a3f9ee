import { useIsFocused } from '@react-navigation/native'
import { StatusBar, type StatusBarStyle } from 'react-native'

/** The status bar belongs to the screen in front: one that is still open below or beside it has no say. */
export const PageStatusBar = ({ barStyle }: { barStyle: StatusBarStyle }) =>
  useIsFocused() ? <StatusBar barStyle={barStyle} /> : null
