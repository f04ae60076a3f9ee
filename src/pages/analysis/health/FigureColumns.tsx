import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import { Colors } from '@/theme'

interface Column {
  label: string
  value: string
  unit?: string
}

/** Figures side by side, each over its label. */
export const FigureColumns = ({ columns }: { columns: readonly Column[] }) => (
  <View style={styles.columns}>
    {columns.map(({ label, value, unit }, index) => (
      <View key={label} style={[styles.column, index === 0 && columns.length > 2 && styles.first]}>
        <View style={styles.figure}>
          <TextNumberToast style={styles.value}>{value}</TextNumberToast>
          {unit && <Text style={styles.unit}>{unit}</Text>}
        </View>
        <Text style={styles.label}>{label}</Text>
      </View>
    ))}
  </View>
)

const styles = StyleSheet.create({
  columns: {
    flexDirection: 'row',
    gap: 8,
    paddingTop: 12,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#EAEAEA',
  },
  column: { flex: 1 },
  // Energy takes more room than hours.
  first: { flex: 1.3 },
  figure: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 3 },
  value: { fontSize: 18, lineHeight: 24, fontWeight: 'bold', color: Colors.txtDark },
  unit: { fontSize: 10, lineHeight: 14, color: Colors.txtLight },
  label: { fontSize: 12, lineHeight: 18, color: Colors.txtLight },
})
