import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { UnifiedIndicatorsValue } from '@/components/text/UnifiedIndicatorsValue'
import type { MetricValue } from '@/services/endpoints/metric'
import { Colors } from '@/theme/index'
import { MISSING } from '@/utils/number'

interface Props extends Partial<MetricValue> {
  unit?: string
  label?: string
}

/** One of several figures in a row, each over its label. */
export function DataCard({ value, tag, unit, label }: Props) {
  return (
    <View style={styles.card}>
      <View style={styles.line}>
        <UnifiedIndicatorsValue value={value} tag={tag} style={styles.value} />
        {unit ? <Text style={styles.unit}>{unit}</Text> : null}
      </View>
      <Text style={styles.label}>{label || MISSING}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  card: { flex: 1, alignItems: 'center' },
  line: { flexDirection: 'row', alignItems: 'baseline' },
  value: { fontSize: 18, lineHeight: 22, color: Colors.txtDark },
  unit: { marginLeft: 4, fontSize: 10, color: Colors.txtDark },
  label: { marginTop: 2, fontSize: 12, color: Colors.txtLight },
})
