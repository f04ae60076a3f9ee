import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'
import type { InfoRow } from './projectRows'

interface Props {
  rows: readonly InfoRow[]
  /** Lines between the rows. */
  divided?: boolean
}

/** What was entered, in a frame. */
export const InfoBox = ({ rows, divided }: Props) => (
  <View style={styles.box}>
    {rows.map(({ label, value }, index) => (
      <View key={label} style={[styles.row, divided && index > 0 && styles.divided]}>
        <Text style={styles.label}>{label}</Text>
        <Text numberOfLines={2} style={styles.value}>
          {value}
        </Text>
      </View>
    ))}
  </View>
)

const styles = StyleSheet.create({
  box: {
    marginBottom: 16,
    paddingHorizontal: 16,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.borderDark,
    borderRadius: 4,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44, paddingVertical: 8 },
  divided: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Colors.borderLight },
  label: { flexShrink: 0, fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  value: { flex: 1, minWidth: 0, fontSize: 14, lineHeight: 20, textAlign: 'right', color: Colors.txtDesc },
})
