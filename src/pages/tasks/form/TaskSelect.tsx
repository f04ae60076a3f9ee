import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import { Select } from '@/components/form/Select'
import { TaskFormItem } from './TaskFormItem'

interface Props<Value> extends Omit<ComponentProps<typeof Select<Value>>, 'label' | 'touchRender' | 'style'> {
  label: string
}

/** A row of a task in which one of some options is chosen. */
export function TaskSelect<Value>({ label, editable = true, ...select }: Props<Value>) {
  return (
    <TaskFormItem label={label} required needArrow={editable}>
      <Select aria-label={label} placeholder={`请选择${label}`} {...select} editable={editable} style={styles.field} />
    </TaskFormItem>
  )
}

const styles = StyleSheet.create({ field: { paddingRight: 32 } })
