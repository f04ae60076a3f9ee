import { createContext, use, useCallback, useEffect, useState } from 'react'
import { StyleSheet, View, type ViewProps } from 'react-native'
import { keyboard } from '@/platform/keyboard'

/** Lets the form around it rest until the function that it returns is called. */
const RestContext = createContext(() => () => {})

/** Fields with their buttons. While one of these loads they take no touches: what is entered then would be lost. */
export function Form({ style, ...props }: ViewProps) {
  const [rests, setRests] = useState(0)
  const rest = useCallback(() => {
    keyboard.dismiss()
    setRests((count) => count + 1)
    return () => setRests((count) => count - 1)
  }, [])
  return (
    <RestContext value={rest}>
      <View {...props} style={[styles.form, rests > 0 && styles.resting, style]} />
    </RestContext>
  )
}

/** For a button. */
export function useRestOfForm(loading = false) {
  const rest = use(RestContext)
  useEffect(() => (loading ? rest() : undefined), [loading, rest])
}

const styles = StyleSheet.create({
  form: { flexGrow: 1, flexShrink: 1 },
  resting: { pointerEvents: 'none' },
})
