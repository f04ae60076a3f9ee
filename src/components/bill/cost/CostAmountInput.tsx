import { StyleSheet } from 'react-native'
import { TextInput } from '@/components/text/Text'
import { Colors, FIGURE_FONT } from '@/theme/index'
import { splitByReg3 } from '@/utils/number'
import { type Amount, cleanAmount, isEntered } from './amount'

interface Props {
  label: string
  value?: Amount | null
  onChange: (value: string) => void
}

export function CostAmountInput({ label, value, onChange }: Props) {
  return (
    <TextInput
      aria-label={label}
      value={isEntered(value) ? splitByReg3(value) : ''}
      onChangeText={(text) => onChange(cleanAmount(text))}
      keyboardType="numeric"
      returnKeyType="done"
      style={styles.field}
    />
  )
}

const styles = StyleSheet.create({
  field: {
    flex: 1,
    height: '100%',
    padding: 0,
    fontFamily: FIGURE_FONT,
    fontSize: 16,
    fontWeight: 'bold',
    color: Colors.txtDark,
  },
})
