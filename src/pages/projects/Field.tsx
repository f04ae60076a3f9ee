import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors, scaleFont } from '@/theme'
import { MISSING } from '@/utils/number'

interface Props {
  label: string
  optional?: boolean
  /** Explains below the field what is wanted. */
  note?: string
  /** What stands in the field. */
  value?: string
  /** The value is only told, in full length. */
  locked?: boolean
  children: ReactNode
}

/** A row of a form whose labels and fields stand below each other. */
export const Field = ({ label, optional, note, value, locked = false, children }: Props) => (
  <>
    <View style={styles.row}>
      <Text style={styles.label}>
        {label}
        {optional && <Text style={styles.optional}>(选填)</Text>}
      </Text>
      <View style={styles.field}>{locked ? <Text style={styles.value}>{value || MISSING}</Text> : children}</View>
    </View>
    {note && !locked && <Text style={styles.note}>{note}</Text>}
  </>
)

const styles = StyleSheet.create({
  row: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 0.5,
    borderBottomColor: Colors.borderDark,
  },
  label: { width: scaleFont(100), paddingVertical: 12, fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  optional: { color: Colors.txtDesc },
  field: { flex: 1, minWidth: 0 },
  value: { paddingLeft: 16, paddingVertical: 12, fontSize: 14, lineHeight: 20, color: Colors.txtLight },
  note: { marginTop: 6, marginBottom: 4, fontSize: 12, lineHeight: 18, color: Colors.txtDesc },
})
