import { type ColorValue, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/text/Text'

interface Props {
  color: ColorValue
  label?: string
  style?: StyleProp<ViewStyle>
  labelStyle?: StyleProp<TextStyle>
}

/** A state in its colour, behind a dot. */
export const DotLabel = ({ color, label, style, labelStyle }: Props) => (
  <View style={[styles.row, style]}>
    <View style={[styles.dot, { backgroundColor: color }]} />
    <Text numberOfLines={1} style={[styles.label, { color }, labelStyle]}>
      {label}
    </Text>
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  dot: { width: 6, height: 6, marginRight: 6, borderRadius: 3 },
  label: { flexShrink: 1, fontSize: 14, lineHeight: 20 },
})
