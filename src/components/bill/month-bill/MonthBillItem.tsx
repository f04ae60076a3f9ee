import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/text/Text'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import { Colors } from '@/theme/index'
import { isTouPeriod, touPeriods } from '@/utils/codes/touPeriod'
import { splitValueByReg3, withDecimals } from '@/utils/number'

/** A figure as the platform sends it: a number, its text, or nothing. */
export type Reading = number | string | null | undefined

export interface MonthBillRow {
  /** A period of the day by its price ("critical", "peak", "flat", "valley", "deep"), or "total". */
  type: string
  /** kWh */
  generate?: Reading
  /** 元 */
  income?: Reading
}

const total = { name: '总计', icon: undefined }

/** The energy of one period of the day, over the money that it brought. */
export function MonthBillItem({ type, generate, income, style }: MonthBillRow & { style?: StyleProp<ViewStyle> }) {
  const { name, icon } = isTouPeriod(type) ? touPeriods[type] : type === 'total' ? total : {}
  return (
    <View style={[styles.item, style]}>
      <View style={styles.period}>
        {icon ? <Image source={icon} style={styles.icon} /> : <View style={styles.icon} />}
        <Text style={styles.name}>{name}</Text>
      </View>
      <View style={styles.figures}>
        <Figure text={withDecimals(generate)} unit="kWh" color="#002958" />
        <Figure text={splitValueByReg3(income)} unit="元" color="#A73A45" />
      </View>
    </View>
  )
}

function Figure({ text, unit, color }: { text: string; unit: string; color: string }) {
  return (
    <View style={styles.figure}>
      <TextNumberToast style={[styles.value, { color }]}>{`${text} `}</TextNumberToast>
      <Text style={[styles.unit, { color }]}>{unit}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  item: { flexDirection: 'row' },
  period: { flexDirection: 'row', alignItems: 'center', width: 73, height: 24 },
  icon: { width: 18, height: 18, marginRight: 6 },
  name: { fontSize: 16, fontWeight: 'bold', color: Colors.blue },
  figures: { flex: 1, gap: 4 },
  figure: { flexDirection: 'row', alignItems: 'baseline' },
  value: { fontSize: 18, lineHeight: 24 },
  unit: { fontSize: 12 },
})
