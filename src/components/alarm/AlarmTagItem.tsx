import { type ColorValue, StyleSheet, TouchableOpacity } from 'react-native'
import { StatusTag } from '@/components/text/StatusTag'
import { Text } from '@/components/text/Text'
import { TextNumber } from '@/components/text/TextNumber'
import { Colors } from '@/theme/index'

interface Props<Type> {
  type: Type
  value?: number | string
  label?: string
  backgroundColor?: ColorValue
  borderColor?: ColorValue
  /** Of the number. */
  textColor?: ColorValue
  overdueNum?: number | string | null
  onSelect?: (type: Type) => void
}

/** One of several counts in a row, each over its label. */
export function AlarmTagItem<Type>({
  type,
  value,
  label,
  backgroundColor,
  borderColor,
  textColor,
  overdueNum,
  onSelect,
}: Props<Type>) {
  return (
    <TouchableOpacity
      role="button"
      disabled={!onSelect}
      onPress={() => onSelect?.(type)}
      style={[styles.tile, { backgroundColor, borderColor }]}
    >
      <TextNumber style={[styles.value, { color: textColor }]}>{value}</TextNumber>
      <Text style={styles.label}>{label}</Text>
      {overdueNum != null && (
        <StatusTag
          text={`逾期${overdueNum}`}
          color="rgba(238, 10, 36, 1)"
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
  label: { fontSize: 12, lineHeight: 16, color: Colors.txtDark, textAlign: 'center' },
  overdue: { position: 'absolute', top: 0, right: 0, height: 14, paddingVertical: 0 },
  overdueText: { fontSize: 10 },
})
