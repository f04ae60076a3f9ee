import { ScrollView, StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors, scaleFont } from '@/theme'
import type { BillTableColumn } from './columns'
import { figureText } from './figures'

interface Props {
  columns: readonly BillTableColumn[]
  tableData: readonly object[]
  /** The first column names the rows. */
  leftGray?: boolean
  /** For names that are long. */
  smallTitle?: boolean
}

/** A table of a storage's statement. It is pushed aside where it is wider than its card. */
export const BillDetailTable = ({ columns, tableData, leftGray = false, smallTitle = false }: Props) => (
  <ScrollView horizontal bounces={false} persistentScrollbar>
    <View>
      <View style={styles.row}>
        {columns.map(({ name, key, width }, column) => (
          <View key={key} style={[styles.cell, styles.head, column > 0 && styles.next, { width }]}>
            <Text style={[styles.label, !smallTitle && styles.name]}>{name}</Text>
          </View>
        ))}
      </View>
      {tableData.map((row, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: rows never change places
        <View key={index} style={styles.row}>
          {columns.map(({ key, width }, column) => {
            const isLabel = leftGray && column === 0
            return (
              <View key={key} style={[styles.cell, isLabel && styles.head, column > 0 && styles.next, { width }]}>
                <Text style={isLabel ? styles.label : styles.figure}>
                  {figureText((row as Record<string, unknown>)[key], key === 'price' ? 6 : 2)}
                </Text>
              </View>
            )
          })}
        </View>
      ))}
    </View>
  </ScrollView>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderTopWidth: StyleSheet.hairlineWidth, borderColor: Colors.borderLight },
  cell: { minHeight: 48, padding: 4, alignItems: 'center', justifyContent: 'center' },
  next: { borderLeftWidth: StyleSheet.hairlineWidth, borderColor: Colors.borderLight },
  head: { backgroundColor: Colors.detailBgc },
  label: { fontSize: 12, lineHeight: scaleFont(18), color: Colors.txtLight, textAlign: 'center' },
  name: { fontSize: 14 },
  figure: { fontSize: 14, lineHeight: scaleFont(20), fontWeight: 'bold', color: Colors.txtDark, textAlign: 'center' },
})
