import type { ComponentProps } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'
import { Radio } from './Radio'

type LabeledRadioProps<Value> = ComponentProps<typeof Radio<Value>> & {
  label?: string
  labelWidth?: number
}

/** Options behind their name. */
export function LabeledRadio<Value>({ label, labelWidth, ...radio }: LabeledRadioProps<Value>) {
  return (
    <View style={styles.row}>
      {label ? <Text style={[styles.label, { width: labelWidth }]}>{label}</Text> : null}
      <Radio {...radio} />
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { marginRight: 8, fontSize: 14, color: Colors.txtDark },
})
