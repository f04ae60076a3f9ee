import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/text/Text'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import { Colors } from '@/theme'
import type { Figure } from '@/utils/convert'
import { withDecimals } from '@/utils/number'

/** How many there are, as far as anybody knows. */
export const count = (value?: number, unit = ''): Figure => [withDecimals(value, 0), unit]

interface Props {
  figure: Figure
  /** Of the value; the unit is small. */
  size?: number
  color?: string
  style?: StyleProp<ViewStyle>
}

/** A value with its unit. */
export function Amount({ figure: [value, unit], size = 18, color = Colors.txtDark, style }: Props) {
  return (
    <View style={[styles.line, style]}>
      <TextNumberToast style={{ fontSize: size, color }}>{value}</TextNumberToast>
      {unit ? <Text style={[styles.unit, { color }]}>{unit}</Text> : null}
    </View>
  )
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'baseline' },
  unit: { flexShrink: 0, marginLeft: 3, fontSize: 11 },
})
