import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'

const DOUBLE_TAP_MS = 300

/**
 * Lies for a moment over what has just appeared, so that the second tap of a double one, meant for what was there
 * before, presses nothing in it.
 */
export function TapShield() {
  const [needed, setNeeded] = useState(true)
  useEffect(() => {
    const timer = setTimeout(setNeeded, DOUBLE_TAP_MS, false)
    return () => clearTimeout(timer)
  }, [])
  return needed ? <View testID="tap-shield" style={StyleSheet.absoluteFill} /> : null
}
