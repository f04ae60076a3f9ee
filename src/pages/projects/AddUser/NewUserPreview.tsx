import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors, Dimension } from '@/theme'
import type { NewUserRecord } from './newUser'

const rows: readonly { label: string; field: keyof NewUserRecord }[] = [
  { label: '姓名', field: 'name' },
  { label: '用户名', field: 'username' },
  { label: '手机号码', field: 'phone' },
  { label: '用户所属租户名称', field: 'tenantName' },
]

export const NewUserPreview = ({ record }: { record: NewUserRecord }) => (
  <View style={styles.rows}>
    {rows.map(({ label, field }) => (
      <View key={field} style={styles.row}>
        <View accessible aria-label={label} style={styles.label}>
          {[...label].map((letter, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the letters of a label keep their places
            <Text key={index} style={styles.letter}>
              {letter}
            </Text>
          ))}
        </View>
        <Text style={styles.value}>{record[field]}</Text>
      </View>
    ))}
  </View>
)

const styles = StyleSheet.create({
  rows: { gap: 23 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 13 },
  // Labels of any length fill the same column, four letters a line.
  label: { width: 70, flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
  letter: {
    width: '25%',
    fontSize: 14,
    lineHeight: 20,
    fontWeight: 'bold',
    color: Colors.txtDark,
    textAlign: 'center',
  },
  value: {
    flex: 1,
    // A long user name has no place to break otherwise.
    minWidth: 0,
    padding: 12,
    borderRadius: Dimension.radiusSmall,
    fontSize: 14,
    lineHeight: 20,
    color: Colors.txtDesc,
    backgroundColor: Colors.bgLight,
  },
})
