import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors, scaleFont } from '@/theme'
import { SideScroll } from '../statement/SideScroll'
import type { BillTableColumn } from './columns'
import { figureText } from './figures'

interface Props<Row> {
  columns: readonly BillTableColumn<keyof Row & string>[]
  tableData: readonly Row[]
  /** The first column names the rows. */
  leftGray?: boolean
  /** For names that are long. */
  smallTitle?: boolean
}

/** A table of a storage's statement. */
export function BillDetailTable<Row>({ columns, tableData, leftGray = false, smallTitle = false }: Props<Row>) {
  const cells = columns.map(({ name, key, width }) => {
    const texts = tableData.map((row) => figureText(row[key], key === 'price' ? 6 : 2))
    return { name, key, texts, width: Math.max(width, ...texts.map(widthOf)) }
  })
  return (
    <SideScroll>
      {cells.map(({ name, key, texts, width }, column) => {
        const isLabel = leftGray && column === 0
        return (
          <View key={key} style={[column > 0 && styles.next, { width }]}>
            <View style={[styles.cell, styles.head]}>
              <Text style={[styles.label, !smallTitle && styles.name]}>{name}</Text>
            </View>
            {texts.map((text, row) => (
              // biome-ignore lint/suspicious/noArrayIndexKey: rows never change places
              <View key={row} style={[styles.cell, isLabel && styles.head]}>
                <Text style={isLabel ? styles.label : styles.figure}>{text}</Text>
              </View>
            ))}
          </View>
        )
      })}
    </SideScroll>
  )
}

/** What a long figure needs to stand on one line. */
const widthOf = (text: string) => (/^[\d.-]+$/.test(text) ? scaleFont(8) * text.length + 8 : 0)

const styles = StyleSheet.create({
  cell: {
    height: 49,
    padding: 4,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderColor: Colors.borderLight,
  },
  next: { borderLeftWidth: StyleSheet.hairlineWidth, borderColor: Colors.borderLight },
  head: { backgroundColor: Colors.detailBgc },
  label: { fontSize: 12, lineHeight: 18, color: Colors.txtLight, textAlign: 'center' },
  name: { fontSize: 14 },
  figure: { fontSize: 14, lineHeight: 20, fontWeight: 'bold', color: Colors.txtDark, textAlign: 'center' },
})
