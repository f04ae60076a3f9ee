import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { TextNumber } from '@/components/text/TextNumber'
import { Colors, scaleFont } from '@/theme/index'
import { MISSING } from '@/utils/number'

/** A figure; a missing one has no unit. */
export const NumberUnit = ({ value = MISSING, unit }: { value?: string; unit?: string }) => (
  <View style={styles.row}>
    <TextNumber style={styles.value}>{value}</TextNumber>
    {value !== MISSING && unit ? <Text style={styles.unit}>{unit}</Text> : null}
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'baseline' },
  value: { fontSize: 18, lineHeight: 24, color: Colors.txtDark },
  unit: { marginLeft: scaleFont(2), fontSize: 10, lineHeight: 14, color: Colors.txtDark },
})
