import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native'
import { TextScale } from '@/components/text/TextScale'
import { token } from '@/theme/index'
import { MISSING } from '@/utils/number'
import { Stack } from './Stack'

interface Props {
  label?: string
  value?: string | number | null
  /** The name of a colour of the theme, or any colour. */
  color?: string
  boldValue?: boolean
  suffixIcon?: ReactNode
  labelStyle?: StyleProp<TextStyle>
  style?: StyleProp<ViewStyle>
}

const colors: Readonly<Record<string, string>> = token.color

/** One line of a detail card: a label and its value. */
export function RowInfo({ label, value, color = 'text', boldValue, suffixIcon, labelStyle, style }: Props) {
  return (
    <Stack row style={[styles.row, style]}>
      <TextScale scale="label" size="large" color={token.color.textLow} style={[styles.label, labelStyle]}>
        {label}：
      </TextScale>
      <TextScale
        scale="label"
        size="large"
        color={colors[color] ?? color}
        numberOfLines={2}
        style={[styles.value, boldValue && styles.bold]}
      >
        {value ?? MISSING}
      </TextScale>
      {suffixIcon ? <View style={styles.suffix}>{suffixIcon}</View> : null}
    </Stack>
  )
}

const styles = StyleSheet.create({
  row: { marginTop: token.space.small },
  label: { flexShrink: 0 },
  value: { flexShrink: 1 },
  bold: { fontWeight: 'bold' },
  suffix: { flexShrink: 0, marginTop: token.space.extraSmall, marginLeft: token.space.small },
})
