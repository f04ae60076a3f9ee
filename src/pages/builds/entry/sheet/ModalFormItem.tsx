import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors, scaleFont } from '@/theme'

interface Props {
  label: string
  isOptional?: boolean
  children: ReactNode
}

/** A row of an entry sheet. */
export const ModalFormItem = ({ label, isOptional, children }: Props) => (
  <View style={styles.row}>
    <Text style={styles.label}>
      {label}
      {isOptional && <Text style={styles.optional}>(选填)</Text>}
    </Text>
    <View style={styles.field}>{children}</View>
  </View>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 48 },
  label: { width: scaleFont(84), paddingRight: 8, fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  optional: { color: Colors.txtDesc },
  field: { flex: 1, minWidth: 0 },
})
