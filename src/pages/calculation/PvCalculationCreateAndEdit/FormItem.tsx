import type { ReactNode } from 'react'
import { Pressable, StyleSheet, View } from 'react-native'
import Animated from 'react-native-reanimated'
import arrow from '@/assets/img/components/icon-right-arrow.png'
import { Text, TextInput } from '@/components/text/Text'
import { Colors, Dimension } from '@/theme'
import { type FieldName, fields, type TextName } from './fields'

interface RowProps {
  name: FieldName
  /** What is wrong with it. */
  message?: string
  children: ReactNode
}

/** A line of the form, and below it what is wrong. */
const Row = ({ name, message, children }: RowProps) => (
  <View style={styles.row}>
    <View style={styles.label}>
      <Text style={styles.text}>{`${fields[name].label}：`}</Text>
    </View>
    <View style={styles.content}>
      {children}
      {message && (
        <Text role="alert" style={styles.message}>
          {message}
        </Text>
      )}
    </View>
  </View>
)

interface TextItemProps extends Omit<RowProps, 'children'> {
  name: TextName
  value?: string | null
  editable?: boolean
  onChange: (text: string) => void
}

/** A text or a number for the user to type. */
export function TextItem({ name, value, message, editable, onChange }: TextItemProps) {
  const { label, placeholder, unit, decimals } = fields[name]
  return (
    <Row name={name} message={message}>
      <View style={styles.line}>
        <TextInput
          aria-label={label}
          placeholder={placeholder}
          placeholderTextColor={Colors.txtHint}
          keyboardType={decimals ? 'numeric' : 'default'}
          multiline={!decimals}
          editable={editable}
          value={value ?? ''}
          // A name has no lines of its own.
          onChangeText={(text) => onChange(text.replace(/\n/g, ''))}
          style={[styles.text, styles.input, decimals ? null : styles.name, editable === false && styles.hint]}
        />
        {unit && <Text style={[styles.text, styles.hint]}>{unit}</Text>}
      </View>
    </Row>
  )
}

interface ChoiceItemProps extends Omit<RowProps, 'children'> {
  /** Of what is chosen. */
  text?: string
  /** Its arrow points down to what the choice has brought. */
  turned?: boolean
  onPress: () => void
}

/** A choice that a sheet offers. */
export function ChoiceItem({ name, text, message, turned, onPress }: ChoiceItemProps) {
  const { label, placeholder } = fields[name]
  return (
    <Row name={name} message={message}>
      <Pressable role="button" aria-label={`${label} ${text || placeholder}`} style={styles.line} onPress={onPress}>
        <Text numberOfLines={2} style={[styles.text, styles.chosen, !text && styles.hint]}>
          {text || placeholder}
        </Text>
        <Animated.Image
          source={arrow}
          style={[styles.arrow, turning, turned && { transform: [{ rotate: '90deg' }] }]}
        />
      </Pressable>
    </Row>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingLeft: 16, paddingRight: 20 },
  label: { height: 44, justifyContent: 'center' },
  content: { flex: 1, minWidth: 0 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, minHeight: 44 },
  text: { fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  input: { flex: 1, minWidth: 0, height: 44 },
  name: { height: 60, paddingTop: 12, textAlignVertical: 'top' },
  chosen: { flex: 1, paddingVertical: 4 },
  hint: { color: Colors.txtHint },
  arrow: { width: 12, height: 12 },
  message: { paddingBottom: 8, fontSize: Dimension.fontSmall, lineHeight: 16, color: '#F33F52' },
})

// Not in the toolkit's own style sheet: in a browser that drops animations.
const turning = { transform: [{ rotate: '0deg' }], transitionProperty: 'transform', transitionDuration: 100 } as const
