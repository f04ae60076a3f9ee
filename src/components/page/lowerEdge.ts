import { createContext, use } from 'react'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'

/** Something around the content already keeps it clear of what the phone draws over the lower edge of the screen. */
export const ClearOfLowerEdge = createContext(false)

/** Points of a page that the phone's own bar or buttons cover at its lower edge. */
export function useLowerEdge() {
  const insets = use(SafeAreaInsetsContext)
  return use(ClearOfLowerEdge) ? 0 : (insets?.bottom ?? 0)
}

/** For the content of a scrolling view: its end can be scrolled out from under what covers the edge. */
export function useRoomAtEnd(style: StyleProp<ViewStyle>) {
  const covered = useLowerEdge()
  const { padding = 0, paddingVertical = padding, paddingBottom = paddingVertical } = StyleSheet.flatten(style) ?? {}
  return covered > 0 ? [style, { paddingBottom: Number(paddingBottom) + covered }] : style
}
