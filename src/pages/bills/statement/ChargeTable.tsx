import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import type { TimeOfUseRow } from '@/services/endpoints/statements.records'
import { cellText, inOrder, NONE } from './cells'
import { SideScroll } from './SideScroll'
import { tableStyles } from './tableStyles'

interface Props {
  rows?: readonly TimeOfUseRow[] | null
  /** Above the energies. */
  quantity: string
  /** Beside the last row. */
  total: string
  priceDecimals?: number
  /** All amounts together, in figures and in the numerals of contracts. */
  sum: string
  capitals: string
}

const labels = ['(尖峰)', '(高峰)', '(平段)', '(低谷)', '(深谷)']

/** What the energy of each period of the day costs. The labels stay while the columns are pushed aside. */
export function ChargeTable({ rows, quantity, total, priceDecimals, sum, capitals }: Props) {
  const charges = inOrder(rows)
  const columns = [
    {
      head: '单价',
      cells: charges.map(({ price, periodType }) => (periodType === 'total' ? NONE : cellText(price, priceDecimals))),
    },
    { head: quantity, cells: charges.map(({ e }) => cellText(e, 2)) },
    { head: '金额', cells: charges.map(({ amount }) => cellText(amount, 2)) },
  ]
  return (
    <View style={tableStyles.table}>
      <View style={styles.columns}>
        <View style={styles.labels}>
          {['用电量', ...labels, total].map((label, row) => (
            <View key={label} style={[tableStyles.label, heightOf(row)]}>
              <Text style={tableStyles.labelText}>{label}</Text>
            </View>
          ))}
        </View>
        <SideScroll contentContainerStyle={styles.sliding}>
          {columns.map(({ head, cells }) => (
            <View key={head} style={styles.column}>
              {[head, ...cells].map((text, row) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: rows never change places
                <View key={row} style={[row === 0 ? tableStyles.label : tableStyles.cell, heightOf(row)]}>
                  <Text style={row === 0 ? tableStyles.labelText : tableStyles.figure}>{text}</Text>
                </View>
              ))}
            </View>
          ))}
        </SideScroll>
      </View>
      {[
        { label: '金额合计', text: sum },
        { label: '(大写)', text: capitals },
      ].map(({ label, text }) => (
        <View key={label} style={styles.merged}>
          <View style={[tableStyles.label, styles.labels]}>
            <Text style={tableStyles.labelText}>{label}</Text>
          </View>
          <View style={[tableStyles.cell, styles.rest]}>
            <Text style={tableStyles.figure}>{text}</Text>
          </View>
        </View>
      ))}
    </View>
  )
}

const LAST_ROW = 6

/** The head and the last row have labels of two lines. */
const heightOf = (row: number) => (row === 0 || row === LAST_ROW ? styles.high : styles.low)

const styles = StyleSheet.create({
  columns: { flexDirection: 'row' },
  labels: { width: 72 },
  sliding: { flexGrow: 1 },
  // As wide as its figures: mostly all three then stand side by side.
  column: { flexGrow: 1, minWidth: 72 },
  high: { height: 52 },
  low: { height: 42 },
  merged: { flexDirection: 'row', minHeight: 42 },
  rest: { flex: 1 },
})
