import type { NavigationState } from '@react-navigation/native'
import { type ReactNode, useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

const DOUBLE_TAP_MS = 300

interface Props {
  state: NavigationState
  children: ReactNode
}

/** Keeps the second tap of a double one, meant for the screen before, from what now lies under the finger. */
export function TapGuard({ state, children }: Props) {
  const top = state.routes[state.index]?.key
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
