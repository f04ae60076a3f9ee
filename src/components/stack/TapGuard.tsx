import type { NavigationState } from '@react-navigation/native'
import { type ReactNode, useEffect, useReducer, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { events } from '@/utils/events'

const DOUBLE_TAP_MS = 300

interface Props {
  state: NavigationState
  children: ReactNode
}

/** Keeps the second tap of a double one, meant for the screen or window before, from what now lies under it. */
export function TapGuard({ state, children }: Props) {
  const [closedWindows, countWindow] = useReducer((count: number) => count + 1, 0)
  useEffect(() => events.on('windowClosed', countWindow), [])

  const top = `${state.routes[state.index]?.key} ${closedWindows}`
  const [settled, setSettled] = useState(top)
  useEffect(() => {
    const timer = setTimeout(setSettled, DOUBLE_TAP_MS, top)
    return () => clearTimeout(timer)
  }, [top])
  return (
    <>
      {children}
      {settled !== top && <View testID="tap-guard" style={StyleSheet.absoluteFill} />}
    </>
  )
}
