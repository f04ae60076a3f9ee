import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import { Colors } from '@/theme'
import type { UnitValue } from '@/utils/convert'
import { MISSING, s2n } from '@/utils/number'

interface Props {
  label?: string
  figure: UnitValue
  /** After the unit. */
  mark?: string
}

/** A sentence about a figure. */
export const FigureRow = ({ label, figure: { value, unit }, mark = '' }: Props) => (
  <View style={styles.row}>
    {label && <Text style={styles.text}>{label}</Text>}
    <TextNumberToast style={styles.value}>{value}</TextNumberToast>
    <Text style={styles.text}>{unit + mark}</Text>
  </View>
)

/** So many of something that can be counted. */
export const countOf = (count: unknown, unit: string, missing = MISSING): UnitValue => ({
  value: String(s2n(count) ?? missing),
  unit,
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 6, marginTop: 4 },
  text: { fontSize: 14, lineHeight: 26, color: Colors.txtLight },
  value: { fontSize: 20, lineHeight: 26, fontWeight: 'bold', color: Colors.blue },
})
