import { KeyboardAvoidingView, type KeyboardAvoidingViewProps, StyleSheet } from 'react-native'
import { getDefaultHeaderHeight } from './getDefaultHeaderHeight'

interface Props extends KeyboardAvoidingViewProps {
  /** The page has no header above. */
  fromTop?: boolean
}

/** What is left of a page, as far as the keyboard leaves it free. */
export const AboveKeyboard = ({ fromTop, style, ...props }: Props) => (
  <KeyboardAvoidingView
    behavior="padding"
    keyboardVerticalOffset={fromTop ? 0 : getDefaultHeaderHeight()}
    {...props}
    style={[styles.rest, style]}
  />
)

const styles = StyleSheet.create({ rest: { flex: 1 } })
