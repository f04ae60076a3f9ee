import { type ColorValue, type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native'
import { StatusTag } from '@/components/text/StatusTag'
import { Text } from '@/components/text/Text'
import { TextNumber } from '@/components/text/TextNumber'
import { Colors } from '@/theme/index'

interface Props<Type> {
  type: Type
  value?: number | string
  /** Small, behind the number. */
  unit?: string
  label?: string
  backgroundColor?: ColorValue
  borderColor?: ColorValue
  /** Of the number. */
  textColor?: ColorValue
  overdueNum?: number | string | null
  /** Of a count that can be chosen and given up again. */
  chosen?: boolean
  onSelect?: (type: Type) => void
  style?: StyleProp<ViewStyle>
}

/** One of several counts in a row, each over its label. */
export function AlarmTagItem<Type>({
  type,
  value,
  unit,
  label,
  backgroundColor,
  borderColor,
  textColor,
  overdueNum,
  chosen,
  onSelect,
  style,
}: Props<Type>) {
  return (
    <TouchableOpacity
      role={chosen === undefined ? 'button' : 'checkbox'}
      aria-checked={chosen}
      disabled={!onSelect}
      onPress={() => onSelect?.(type)}
      style={[styles.tile, { backgroundColor, borderColor }, style]}
    >
      <TextNumber style={[styles.value, { color: textColor }]}>
        {value}
        {unit ? <Text style={styles.unit}> {unit}</Text> : null}
      </TextNumber>
      <Text style={styles.label}>{label}</Text>
      {overdueNum != null && (
        <StatusTag
          text={`逾期${overdueNum}`}
          color={Colors.red}
          backgroundColor="rgba(238, 10, 36, 0.08)"
          borderColor="transparent"
          containStyle={styles.overdue}
          textStyle={styles.overdueText}
        />
      )}
    </TouchableOpacity>
  )
}

const styles = StyleSheet.create({
  tile: {
    flex: 1,
    minHeight: 70,
    marginHorizontal: 5,
    justifyContent: 'center',
    // Keeps large figures clear of the mark in the corner.
    paddingVertical: 14,
    borderWidth: 0.5,
    borderRadius: 4,
  },
  value: { fontSize: 20, lineHeight: 24, fontWeight: 'bold', textAlign: 'center' },
  unit: { fontSize: 10, fontWeight: 'normal', color: Colors.txtLight },
  label: { fontSize: 12, lineHeight: 16, color: Colors.txtDark, textAlign: 'center' },
  overdue: { position: 'absolute', top: 0, right: 0, height: 14, paddingVertical: 0 },
  overdueText: { fontSize: 10 },
})
