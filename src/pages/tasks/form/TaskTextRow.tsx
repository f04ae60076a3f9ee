import { StyleSheet } from 'react-native'
import { CountedTextArea } from '@/components/form/CountedTextArea'
import { Colors } from '@/theme'
import { TaskFormItem } from './TaskFormItem'

interface Props {
  label: string
  value?: string
  onChange: (text: string) => void
  placeholder?: string
  maxLength?: number
  editable?: boolean
  /** Its heading stands above it already. */
  hidesLabel?: boolean
}

/** A row of a task in which something is told in some sentences. */
export const TaskTextRow = ({
  label,
  value,
  onChange,
  placeholder = `请输入${label}`,
  maxLength = 200,
  editable = true,
  hidesLabel = false,
}: Props) => (
  <TaskFormItem label={hidesLabel ? '' : label}>
    <CountedTextArea
      aria-label={label}
      placeholder={placeholder}
      maxLength={maxLength}
      value={value ?? ''}
      onChangeText={onChange}
      editable={editable}
      containerStyle={[styles.text, editable && styles.open]}
    />
  </TaskFormItem>
)

const styles = StyleSheet.create({
  text: { marginBottom: 0, paddingHorizontal: 16 },
  open: { backgroundColor: Colors.white },
})
