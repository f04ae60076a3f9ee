import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { Checkbox as KitCheckbox } from '@/components/form/Checkbox'
import { useThemeObject } from './theme/ThemeProvider'

interface CheckboxProps {
  /** Where it starts; read once. */
  value?: boolean
  /** Called after mounting, too, so that a form knows the state from the start. */
  onValueChange?: (ticked: boolean) => void
  'aria-label'?: string
}

export function Checkbox({ value, ...props }: CheckboxProps) {
  const { $primary, $tipText } = useThemeObject()
  const [initial] = useState(value)
  return <KitCheckbox {...props} value={initial} colors={{ ticked: $primary, free: $tipText }} style={styles.area} />
}

const styles = StyleSheet.create({ area: { width: 20, height: 20, paddingRight: 7 } })
