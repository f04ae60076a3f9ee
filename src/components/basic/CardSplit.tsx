import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Colors } from '@/theme/index'
import { ThinLine } from './ThinLine'

interface CardSplitProps {
  style?: StyleProp<ViewStyle>
  leftStyle?: StyleProp<ViewStyle>
  leftColor?: string
  rightStyle?: StyleProp<ViewStyle>
  rightColor?: string
  lineStyle?: StyleProp<ViewStyle>
  lineColor?: string
}

/** Divides a card like a ticket: a notch at each edge, in the colour of the page, and a dashed line between them. */
export function CardSplit(props: CardSplitProps) {
  const { style, leftStyle, leftColor, rightStyle, rightColor, lineStyle, lineColor } = props
  return (
    <View style={[styles.row, style]}>
      <View style={[styles.notch, styles.left, leftStyle, leftColor ? { backgroundColor: leftColor } : null]} />
      <ThinLine
        dashed
        thickness={0.5}
        color="#DCECFD"
        style={[lineStyle, lineColor ? { borderColor: lineColor } : null]}
      />
      <View style={[styles.notch, styles.right, rightStyle, rightColor ? { backgroundColor: rightColor } : null]} />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: 20, marginHorizontal: -16 },
  notch: { width: 20, height: 20, backgroundColor: Colors.white },
  left: { marginLeft: -10, borderTopRightRadius: 20, borderBottomRightRadius: 20 },
  right: { marginRight: -10, borderTopLeftRadius: 20, borderBottomLeftRadius: 20 },
})
