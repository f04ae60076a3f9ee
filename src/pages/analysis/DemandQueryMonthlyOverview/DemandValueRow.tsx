import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import { Colors } from '@/theme'

interface Props {
  label: string
  /** Small, behind the label. */
  detail?: string
  value: string
  unit: string
  /** Told instead of the usual when the value is missing. */
  whyMissing?: string
}

export const DemandValueRow = ({ label, detail, value, unit, whyMissing }: Props) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.detail}>{detail}</Text>
    <TextNumberToast toastInfo={whyMissing} style={styles.value}>
      {value}
    </TextNumberToast>
    <Text style={styles.unit}>{unit}</Text>
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'baseline' },
  label: { fontSize: 14, lineHeight: 20, color: Colors.txtLight },
  detail: { flex: 1, marginLeft: 4, fontSize: 10, lineHeight: 20, color: Colors.txtDesc },
  value: { fontSize: 16, lineHeight: 20, fontWeight: 'bold', color: Colors.txtDark },
  unit: { marginLeft: 4, fontSize: 12, lineHeight: 20, color: Colors.txtDesc },
})
