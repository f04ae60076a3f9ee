import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

interface ThinLineProps {
  color: string
  thickness?: number
  dashed?: boolean
  style?: StyleProp<ViewStyle>
}

/** A line across the free width of a row. iOS dashes a border only on all four sides, so the other three are cut off. */
export function ThinLine({ color, thickness = StyleSheet.hairlineWidth, dashed, style }: ThinLineProps) {
  return (
    <View style={[styles.line, { height: Math.max(thickness, StyleSheet.hairlineWidth) }]}>
      <View style={[{ borderWidth: thickness, borderColor: color }, dashed && styles.dashed, style]} />
    </View>
  )
}

const styles = StyleSheet.create({
  line: { flex: 1, overflow: 'hidden' },
  dashed: { borderStyle: 'dashed' },
})
