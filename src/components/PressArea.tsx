import { Pressable, type PressableProps, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

interface Props extends PressableProps {
  style?: StyleProp<ViewStyle>
}

/** An area that keeps presses from what lies under it, yet is no control: readers and the Tab key pass it by. */
export function PressArea({ style, ...props }: Props) {
  return <Pressable accessible={false} tabIndex={-1} {...props} style={[styles.area, style]} />
}

const styles = StyleSheet.create({ area: { cursor: 'auto' } })
