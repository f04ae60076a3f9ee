import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import { Colors } from '@/theme'

const styles = StyleSheet.create({ input: { color: Colors.txtDark } })

/** A field that opens a picker is always read-only; it only looks so while it cannot be edited. */
export function useEditUnableStyle(editable?: boolean, editUnableStyle?: StyleProp<TextStyle>) {
  return editable === false ? editUnableStyle : styles.input
}
