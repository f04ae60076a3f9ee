import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { TextNumber } from '@/components/text/TextNumber'
import type { StationProfitSummary } from '@/services/endpoints/profit.records'
import { Colors } from '@/theme/index'
import { entriesOf } from '@/utils/entriesOf'
import { s2n } from '@/utils/number'
import type { Look } from './looks'

interface Props {
  months?: StationProfitSummary['returnSegmentInfos']
  /** What a month's cost is called. */
  cost: string
  look: Look
}

const write = (amount?: number | null) => s2n(amount)?.toFixed(2) ?? '-'

/** Cost and earnings by month. */
export function MonthRoi({ months, cost, look }: Props) {
  return (
    <View style={[styles.table, { backgroundColor: look.panel }]}>
      <View style={styles.row}>
        <Text style={styles.head}>还款时间</Text>
        <Text style={[styles.head, styles.amount]}>{cost}</Text>
        <Text style={[styles.head, styles.amount]}>发电收益</Text>
      </View>
      {entriesOf(months).map(({ date, investment, profit }) => (
        <View key={date} style={styles.row}>
          <TextNumber style={styles.cell}>{date}</TextNumber>
          <TextNumber style={[styles.cell, styles.amount]}>{write(investment)}</TextNumber>
          <TextNumber style={[styles.cell, styles.amount]}>{write(profit)}</TextNumber>
        </View>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  table: { gap: 16, marginTop: 12, padding: 16, borderRadius: 4 },
  row: { flexDirection: 'row', gap: 8 },
  head: { flex: 1, fontSize: 12, color: Colors.txtLight },
  cell: { flex: 1, fontSize: 14, color: Colors.txtDark },
  amount: { textAlign: 'right' },
})
