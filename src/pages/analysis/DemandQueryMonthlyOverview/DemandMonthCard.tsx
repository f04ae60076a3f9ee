import { StyleSheet, View } from 'react-native'
import { GradientText } from '@/components/text/GradientText'
import { GradientBorderBox } from '@/components/text/gradient/GradientBorderBox'
import { Text } from '@/components/text/Text'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import type { DemandMonthRecord } from '@/services/endpoints/demand.records'
import { Colors, scaleFont, token } from '@/theme'
import { convertCurrency, valueFixedConvert } from '@/utils/convert'
import { getMoment } from '@/utils/dates'
import { toPercent } from '../DemandQuery/toPercent'
import { DemandValueRow } from './DemandValueRow'

/** A demand of 0 was not measured. */
const writeDemand = (demand?: number | null) => String(valueFixedConvert(demand || null))

/** The highest demand of one month without the sun and with it, and what that saved. */
export function DemandMonthCard({ record }: { record: DemandMonthRecord }) {
  const { month, maximumDemandBefore, maximumDemandAfter, reduceDemand, reduceDemandRate, saveAmount } = record
  const [saved, currency] = convertCurrency(saveAmount)
  // Where the demand is known, only its price can be missing.
  const whyNotSaved = 'reduceDemand' in record ? '未提供需量单价，请联系技术支持' : undefined
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <GradientBorderBox radius={4} textStyle={styles.frame}>
          <GradientText colors={violetToRose} end={rightEdge} style={styles.month}>
            {getMoment(month, 'YYYY年MM月')}
          </GradientText>
        </GradientBorderBox>
        <View style={styles.rate}>
          <Text style={styles.label}>降低需量（%）：</Text>
          <TextNumberToast style={styles.share}>{toPercent(reduceDemandRate)}</TextNumberToast>
        </View>
      </View>
      <DemandValueRow label="需量最大值" detail="(加装光伏前)" value={writeDemand(maximumDemandBefore)} unit="kW" />
      <DemandValueRow label="需量最大值" detail="(加装光伏后)" value={writeDemand(maximumDemandAfter)} unit="kW" />
      <DemandValueRow label="降低需量" value={writeDemand(reduceDemand)} unit="kW" />
      <DemandValueRow label="节省电费约" detail="(加装光伏后)" value={saved} unit={currency} whyMissing={whyNotSaved} />
    </View>
  )
}

const violetToRose = [token.color.linearMain, token.color.linearMainEnd] as const
const rightEdge = { x: 1, y: 0 }

const styles = StyleSheet.create({
  card: {
    gap: 12,
    marginTop: 12,
    marginHorizontal: 16,
    padding: 16,
    borderRadius: 8,
    backgroundColor: Colors.white,
  },
  head: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  frame: { width: scaleFont(100), height: scaleFont(23), alignItems: 'center', justifyContent: 'center' },
  month: { fontSize: 14, lineHeight: 20, fontWeight: 'bold' },
  rate: { flexDirection: 'row', alignItems: 'center' },
  label: { fontSize: 12, lineHeight: 18, color: Colors.txtLight },
  share: { fontSize: 20, lineHeight: 26, fontWeight: 'bold', color: Colors.txtDark },
})
