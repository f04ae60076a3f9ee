import { useState } from 'react'
import { Image, type ImageSourcePropType, StyleSheet, TouchableOpacity, View } from 'react-native'
import energyPicture from '@/assets/img/calculation/energy.png'
import moneyPicture from '@/assets/img/calculation/money.png'
import arrowDown from '@/assets/img/components/icon-arrow-bottom.png'
import arrowUp from '@/assets/img/components/icon-arrow-up.png'
import { Text } from '@/components/text/Text'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import type { PvCalculationResult } from '@/services/endpoints/calculation.records'
import { Colors } from '@/theme'
import { cnyConvert, generateConvert } from '@/utils/convert'
import type { Figure } from '@/utils/convert/ladder'
import { YearFigureChart } from './YearFigureChart'

/** What 25 years bring, unfolded on demand. */
export function YearCharts({ result }: { result: PvCalculationResult }) {
  const [open, setOpen] = useState(false)
  return (
    <View style={styles.section}>
      <TouchableOpacity role="button" aria-expanded={open} onPress={() => setOpen(!open)} style={styles.toggle}>
        <Text style={styles.toggleText}>年发电量与收益</Text>
        <Image source={open ? arrowUp : arrowDown} fadeDuration={0} style={styles.arrow} />
      </TouchableOpacity>
      {open && (
        <>
          <Total label="25年总发电量：" figure={generateConvert(result.totalGenerateE)} picture={energyPicture} />
          <YearFigureChart chartData={result.yearGenerateEList} unit="kwh" />
          <View style={styles.divider} />
          <Total label="25年税前发电收益总额：" figure={cnyConvert(result.totalPreTaxProfit)} picture={moneyPicture} />
          <YearFigureChart chartData={result.yearPreTaxProfitList} unit="元" />
        </>
      )}
    </View>
  )
}

interface TotalProps {
  label: string
  figure: Figure
  picture: ImageSourcePropType
}

const Total = ({ label, figure: [value, unit], picture }: TotalProps) => (
  <View style={styles.total}>
    <View style={styles.totalText}>
      <Text style={styles.label}>{label}</Text>
      <View style={styles.figure}>
        <TextNumberToast style={styles.value}>{value}</TextNumberToast>
        <Text style={styles.unit}>{unit}</Text>
      </View>
    </View>
    <Image source={picture} fadeDuration={0} />
  </View>
)

const styles = StyleSheet.create({
  section: { marginHorizontal: 16, borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Colors.borderLight },
  toggle: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4, height: 48 },
  toggleText: { fontSize: 14, lineHeight: 20, color: Colors.txtLight },
  arrow: { width: 12, height: 12 },
  total: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: Colors.detailBgc,
  },
  totalText: { flex: 1, minWidth: 0, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
  figure: { flexDirection: 'row', alignItems: 'baseline', gap: 4 },
  label: { fontSize: 12, lineHeight: 18, color: Colors.txtLight },
  value: { fontSize: 18, lineHeight: 22, color: Colors.txtDark },
  unit: { fontSize: 12, lineHeight: 18, color: Colors.txtDesc },
  divider: { height: StyleSheet.hairlineWidth, marginVertical: 12, backgroundColor: Colors.borderLight },
})
