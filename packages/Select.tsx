import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { Select as KitSelect } from '@/components/form/Select'
import { useEditUnableStyle } from '@/hooks/useEditUnableStyle'
import { Input, type InputProps } from './Input'

type Choice<Value> = Pick<ComponentProps<typeof KitSelect<Value>>, 'options' | 'value'>

interface SelectProps<Value> extends Choice<Value>, Omit<InputProps, 'value' | 'onChange' | 'type'> {
  onChange: (value: Value) => void
}

/** A field that shows one of some options; a press opens a sheet to choose from. */
export function Select<Value>({ options, value, onChange, editable, editUnableStyle, ...field }: SelectProps<Value>) {
  const textStyle = useEditUnableStyle(editable, editUnableStyle)
  const shown = options?.find((option) => option.value === value)?.label
  return (
    <KitSelect
      options={options}
      value={value}
      onChange={onChange}
      label={field.label}
      placeholder={field.placeholder}
      editable={editable}
      minHeight={0}
      touchRender={() => (
        <View style={styles.field}>
          <Input {...field} type="text" value={shown} tabIndex={-1} editable={false} editUnableStyle={textStyle} />
        </View>
      )}
    />
  )
}

const styles = StyleSheet.create({ field: { pointerEvents: 'none' } })
