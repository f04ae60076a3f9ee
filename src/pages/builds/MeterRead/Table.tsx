import { Image, StyleSheet, View } from 'react-native'
import error from '@/assets/img/meter-configure/error.png'
import success from '@/assets/img/meter-configure/success.png'
import { Text } from '@/components/text/Text'
import { Colors, scaleFont } from '@/theme'
import { type MeterReadRow, rows } from './rows'

/** What was set in a meter beside what it answers. */
export const Table = () => (
  <>
    <View style={[styles.row, styles.head]}>
      <Text style={[styles.basic, styles.bold]}>基本参数</Text>
      <Text style={[styles.value, styles.bold]}>设置值</Text>
      <Text style={[styles.value, styles.bold]}>读取值</Text>
      <View style={styles.status} />
    </View>
    {rows.map((row) => (
      <TableItem key={row.basic} {...row} />
    ))}
  </>
)

const TableItem = ({ basic, settingValue, readingValue, status }: MeterReadRow) => (
  <View style={styles.row}>
    <Text style={styles.basic}>{basic}</Text>
    <Text style={styles.value}>{settingValue}</Text>
    <Text style={styles.value}>{readingValue}</Text>
    <Image
      source={status ? success : error}
      aria-label={status ? '一致' : '不一致'}
      fadeDuration={0}
      style={styles.status}
    />
  </View>
)

const text = { fontSize: 14, lineHeight: 20, color: Colors.txtDark } as const
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 50,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.borderLight,
  },
  head: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: Colors.borderLight },
  basic: { ...text, width: scaleFont(160) },
  value: { ...text, flex: 1 },
  bold: { fontWeight: 'bold' },
  status: { width: 20, height: 20 },
})
