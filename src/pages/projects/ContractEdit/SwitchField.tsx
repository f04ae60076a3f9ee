import { StyleSheet, View } from 'react-native'
import { LmSwitch } from '@/components/form/LmSwitch'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'

interface Props {
  label: string
  value: boolean
  locked: boolean
  onChange: (value: boolean) => void
}

/** A question with yes or no for an answer. */
export const SwitchField = ({ label, value, locked, onChange }: Props) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    {locked ? (
      <Text style={styles.answer}>{value ? '是' : '否'}</Text>
    ) : (
      <LmSwitch aria-label={label} value={value} onValueChange={onChange} />
    )}
  </View>
)

const styles = StyleSheet.create({
  row: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    borderBottomWidth: 0.5,
    borderBottomColor: Colors.borderDark,
  },
  label: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  answer: { fontSize: 14, lineHeight: 20, color: Colors.txtLight },
})
