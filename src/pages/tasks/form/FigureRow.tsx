import { StyleSheet } from 'react-native'
import { Input } from '@/components/form/Input'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'
import { PLAIN_NUMBER } from './plainNumber'
import { TaskFormItem } from './TaskFormItem'

interface Props {
  label: string
  value: string
  unit?: string
  /** Without it the figure is only shown. */
  onChange?: (text: string) => void
  onBlur?: () => void
  /** Says below the field when something else than a number stands in it. */
  wantsNumber?: boolean
}

const numberRules = [{ pattern: PLAIN_NUMBER, message: '请输入数字' }]

/** A row of a task with a figure and its unit. */
export function FigureRow({ label, value, unit, onChange, onBlur, wantsNumber = false }: Props) {
  const isLocked = !onChange
  return (
    <TaskFormItem label={label} contentStyle={isLocked && styles.locked}>
      <Input
        aria-label={label}
        placeholder={`请输入${label}`}
        keyboardType="decimal-pad"
        rules={wantsNumber ? numberRules : undefined}
        value={value}
        onChange={onChange}
        onBlur={onBlur}
        editable={!isLocked}
        suffix={unit ? <Text style={styles.unit}>{unit}</Text> : undefined}
        inputContentStyle={isLocked && styles.locked}
        inputStyle={isLocked && styles.locked}
      />
    </TaskFormItem>
  )
}

const styles = StyleSheet.create({
  locked: { backgroundColor: Colors.bgLight },
  unit: { marginLeft: 8, marginRight: 16, fontSize: 14, lineHeight: 20, color: Colors.txtDesc },
})
