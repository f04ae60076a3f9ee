import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/text/Text'
import { TextNumberToast } from '@/components/text/TextNumberToast'
import type { PriceGroup } from '@/services/endpoints/bills.records'
import { Colors, columnOf } from '@/theme/index'
import { SYSTEM_TYPE_ENUM } from '@/utils/codes/system'
import { touPeriods } from '@/utils/codes/touPeriod'
import { entriesOf } from '@/utils/entriesOf'
import { keyBy } from '@/utils/keyBy'
import { MISSING } from '@/utils/number'

interface Props {
  data?: PriceGroup | null
  title?: string
  /** Whose prices they are: only those of a PV system have a discount. */
  systemType?: string
  /** Beside the title, for a storage. */
  desc?: string
  hiddenDis?: boolean
  style?: StyleProp<ViewStyle>
}

/** The prices of the day's periods, or the one price of a day without them. */
export function PriceBlock({ data, title, systemType, desc, hiddenDis, style }: Props) {
  const prices = entriesOf(data?.priceInfoList)
  const byPeriod = keyBy(prices, 'periodType')
  const isSingle = Object.keys(byPeriod).length === 1
  const isPv = systemType === SYSTEM_TYPE_ENUM.DistributedPV
  const ratio = prices[0]?.priceRatio
  const discount = isPv && !desc && !hiddenDis && Number(ratio) ? `折扣：${ratio}` : ''
  const note = discount || (systemType === SYSTEM_TYPE_ENUM.EssStation && desc)

  return (
    <View style={[styles.block, style]}>
      {title && (isPv || !isSingle) ? (
        <View style={styles.heading}>
          <Text style={styles.title}>{title}</Text>
          {note ? <Text style={styles.note}>{note}</Text> : null}
        </View>
      ) : null}
      {isSingle ? (
        <TextNumberToast style={styles.single}>{String(prices[0]?.price ?? MISSING)}</TextNumberToast>
      ) : (
        <View style={styles.cells}>
          {Object.entries(touPeriods).map(([period, { shortName }]) => (
            <View key={period} style={styles.cell}>
              <Text style={styles.name}>{shortName}</Text>
              <TextNumberToast style={styles.price}>{String(byPeriod[period]?.price || MISSING)}</TextNumberToast>
            </View>
          ))}
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  block: { padding: 12, borderWidth: 1, borderColor: '#f2f2f2', borderRadius: 4, backgroundColor: '#FBFBFB' },
  heading: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: 8, marginBottom: 8 },
  title: { fontSize: 12, lineHeight: 18, fontWeight: 'bold', color: Colors.txtDark },
  note: { flexShrink: 1, fontSize: 12, lineHeight: 18, color: Colors.txtLight },
  single: { fontSize: 24, lineHeight: 30, color: Colors.txtDark },
  cells: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 8 },
  cell: { width: columnOf(3), flexDirection: 'row', alignItems: 'baseline', gap: 6 },
  name: { fontSize: 12, lineHeight: 20, color: Colors.txtLight },
  price: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: Colors.blue },
})
