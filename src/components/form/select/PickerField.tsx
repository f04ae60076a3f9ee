import type { ComponentProps, ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import { useEditUnableStyle } from '@/hooks/useEditUnableStyle'
import { Input } from '../Input'

export type PickerFieldProps = Omit<ComponentProps<typeof Input>, 'value' | 'onChange' | 'onPress'>

interface Props extends PickerFieldProps {
  value?: string
  onPress: () => void
  /** Stands in place of the field. */
  trigger?: ReactNode
}

/** Looks like an input; a press opens a picker. While it cannot be edited, presses go to what lies around it. */
export function PickerField({ editable, editUnableStyle, onPress, trigger, ...input }: Props) {
  const textStyle = useEditUnableStyle(editable, editUnableStyle)
  const field = trigger ?? (
    <View style={styles.field}>
      <Input {...input} tabIndex={-1} editable={false} editUnableStyle={textStyle} />
    </View>
  )
  if (editable === false) return field
  // A reader takes the whole for one button and leaves out the input inside.
  const name = input['aria-label'] && `${input['aria-label']} ${input.value || input.placeholder}`
  return (
    <Pressable role="button" aria-label={name} onPress={onPress}>
      {field}
    </Pressable>
  )
}

const styles = StyleSheet.create({ field: { pointerEvents: 'none' } })
