import { Pressable, type PressableProps, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'

interface Props extends PressableProps {
  style?: StyleProp<ViewStyle>
}

const ignore = () => {}

/** An area that keeps presses from what lies under it, yet is no control: readers and the Tab key pass it by. */
export function PressArea({ style, onPress = ignore, ...props }: Props) {
  return <Pressable accessible={false} tabIndex={-1} onPress={onPress} {...props} style={[styles.area, style]} />
}

const styles = StyleSheet.create({
  // A window that opens in a browser puts the focus here first: no frame around it.
  area: { cursor: 'auto', outlineStyle: 'solid', outlineWidth: 0 },
})
