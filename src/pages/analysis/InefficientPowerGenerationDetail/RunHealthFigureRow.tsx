/*
 * Lays out health figures in rows of two equal halves with a thin rule between them. Each half
 * shows a label above a value, and the unit follows only when there is one. Both detail pages
 * build their figures as plain objects and leave the layout to this row.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import { Colors } from '@/theme'

export interface HealthFigure {
  label: string
  value: string
  /**
   * Left out when the value has no unit to follow it, as with a missing ratio; the value then
   * stands alone.
   */
  unit?: string
}

/** Two figures side by side; the second place may stay free. */
export const RunHealthFigureRow = ({ left, right }: { left: HealthFigure; right?: HealthFigure }) => (
  <View style={styles.row}>
    <Cell {...left} />
    <View style={styles.rule} />
    {right ? <Cell {...right} /> : <View style={styles.cell} />}
  </View>
)

const Cell = ({ label, value, unit }: HealthFigure) => (
  <View style={styles.cell}>
    <Text style={styles.label}>{label}</Text>
    <View style={styles.figure}>
      <TextNumberToast style={styles.value}>{value}</TextNumberToast>
      {unit && <Text style={styles.unit}>{unit}</Text>}
    </View>
  </View>
)

/**
 * Both halves have flex 1, so an empty right half still holds the left one to its own side and the
 * rules of successive rows line up.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 8 },
  rule: { width: 1, height: 25, backgroundColor: 'rgba(219, 219, 219, 1)' },
  cell: { flex: 1 },
  label: { fontSize: 12, lineHeight: 18, color: Colors.txtLight },
  figure: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 3 },
  value: { fontSize: 20, lineHeight: 28, color: Colors.txtDark },
  unit: { fontSize: 10, lineHeight: 14, color: Colors.txtLight },
})
