import {
  type ColorValue,
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import { scaleFont } from '@/theme'
import { TextToast } from './TextToast'

interface Props {
  text?: string
  /** Of the text, and of the border unless that has a colour of its own. */
  color?: ColorValue
  backgroundColor?: ColorValue
  borderColor?: ColorValue | null
  /** As wide as the text without one; a number grows with the text. */
  width?: DimensionValue | null
  containStyle?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
}

/** A status or level in a thin frame. */
export function StatusTag({ text, color, backgroundColor, borderColor, width, containStyle, textStyle }: Props) {
  return (
    <View
      style={[
        styles.tag,
        {
          width: typeof width === 'number' ? scaleFont(width) : (width ?? undefined),
          borderColor: borderColor ?? color,
          backgroundColor,
        },
        containStyle,
      ]}
    >
      <TextToast style={[styles.text, { color }, textStyle]}>{text}</TextToast>
    </View>
  )
}

const styles = StyleSheet.create({
  tag: { alignItems: 'center', justifyContent: 'center', padding: 4, borderWidth: 0.5, borderRadius: 2 },
  text: { fontSize: 12, fontWeight: '500' },
})
