import { HeaderHeightContext } from '@react-navigation/elements'
import { use } from 'react'
import { KeyboardAvoidingView, type KeyboardAvoidingViewProps, StyleSheet } from 'react-native'

/** What is left of a page, as far as the keyboard leaves it free. */
export const AboveKeyboard = ({ style, ...props }: KeyboardAvoidingViewProps) => (
  <KeyboardAvoidingView
    behavior="padding"
    keyboardVerticalOffset={use(HeaderHeightContext)}
    {...props}
    style={[styles.rest, style]}
  />
)

const styles = StyleSheet.create({ rest: { flex: 1 } })
