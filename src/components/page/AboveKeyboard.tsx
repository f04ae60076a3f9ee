import { HeaderHeightContext } from '@react-navigation/elements'
import { use } from 'react'
import { KeyboardAvoidingView, type KeyboardAvoidingViewProps, StyleSheet } from 'react-native'
import { Form } from '@/components/form/Form'

/** What is left of a page, as far as the keyboard leaves it free. */
export const AboveKeyboard = ({ style, children, ...props }: KeyboardAvoidingViewProps) => (
  <KeyboardAvoidingView
    behavior="padding"
    keyboardVerticalOffset={use(HeaderHeightContext)}
    {...props}
    style={[styles.rest, style]}
  >
    <Form>{children}</Form>
  </KeyboardAvoidingView>
)

const styles = StyleSheet.create({ rest: { flex: 1 } })
