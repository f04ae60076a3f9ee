import { type ReactNode, useState } from 'react'
import {
  Image,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import eyeClose from '@/assets/img/components/eye-close.png'
import eyeOpen from '@/assets/img/components/eye-open.png'
import { isText } from '@/components/text/isText'
import { Text, TextInput } from '@/components/text/Text'
import { useFollowingState } from '@/hooks/useFollowingState'
import { Colors, touchRoom } from '@/theme/index'
import { type InputRule, type InputType, keyboards, patternError, requiredError, rulesFor } from './input/rules'

interface InputProps extends Omit<TextInputProps, 'onChange' | 'style'> {
  type?: InputType
  label?: ReactNode
  value?: string
  onChange?: (text: string) => void
  /** What counts of a text that was typed or pasted: the rest does not stay in the field either. */
  clean?: (text: string) => string
  required?: boolean
  /** Read once, when the field appears. */
  rules?: readonly InputRule[]
  /** Replaces the grey of a text that cannot be edited. */
  editUnableStyle?: StyleProp<TextStyle>
  /** Stands after the field; a password has its eye there. */
  suffix?: ReactNode
  style?: StyleProp<ViewStyle>
  inputContentStyle?: StyleProp<ViewStyle>
  inputStyle?: StyleProp<TextStyle>
}

/** A password that the eye shows is a text like any other, whose first letter the phone would make a capital. */
const asTyped = { autoCapitalize: 'none', autoCorrect: false } as const

/** A labelled line to write in. From the first edit on it says below what is wrong with the text. */
export function Input(props: InputProps) {
  const { type = 'text', label, value = '', onChange, required, rules: ownRules, editable, suffix, ...rest } = props
  const { clean, editUnableStyle, style, inputContentStyle, inputStyle, ...fieldProps } = rest
  const [text, setText] = useFollowingState(value)
  const [edited, setEdited] = useState(false)
  const [rules] = useState(() => rulesFor(type, ownRules))
  const [revealed, setRevealed] = useState(false)
  const error = edited ? requiredError(text, rules, required) || patternError(text, rules) : ''

  function edit(typed: string) {
    const next = clean ? clean(typed) : typed
    setEdited(true)
    setText(next)
    onChange?.(next)
  }

  return (
    <View style={[styles.row, style]}>
      {label ? (
        <View style={[styles.label, error ? styles.labelOverError : null]}>
          {isText(label) ? <Text style={styles.labelText}>{label}</Text> : label}
        </View>
      ) : null}
      <View style={[styles.content, inputContentStyle]}>
        <View style={styles.fieldRow}>
          <TextInput
            aria-label={isText(label) ? String(label) : undefined}
            keyboardType={keyboards[type]}
            placeholderTextColor={Colors.txtHint}
            {...(type === 'password' && asTyped)}
            {...fieldProps}
            value={text}
            onChangeText={edit}
            editable={editable}
            secureTextEntry={type === 'password' && !revealed}
            style={[
              styles.field,
              error ? styles.fieldOverError : null,
              editable === false && (editUnableStyle ?? styles.readOnly),
              inputStyle,
            ]}
          />
          {type === 'password' ? <Eye open={revealed} onPress={() => setRevealed(!revealed)} /> : suffix}
        </View>
        {error ? (
          <Text role="alert" style={styles.error}>
            {error}
          </Text>
        ) : null}
      </View>
    </View>
  )
}

function Eye({ open, onPress }: { open: boolean; onPress: () => void }) {
  return (
    <Pressable role="button" aria-label={open ? '隐藏密码' : '显示密码'} style={touchRoom(11)} onPress={onPress}>
      <Image source={open ? eyeOpen : eyeClose} fadeDuration={0} style={styles.eye} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', width: '100%', minHeight: 50 },
  label: { maxWidth: 110, paddingVertical: 15, backgroundColor: Colors.white },
  labelOverError: { paddingVertical: 12 },
  labelText: { fontSize: 14, fontWeight: '400', lineHeight: 20, color: Colors.txtDark },
  content: { flex: 1, paddingLeft: 16, backgroundColor: Colors.white },
  fieldRow: { flexDirection: 'row', alignItems: 'center' },
  field: {
    flex: 1,
    // Browsers keep a field some twenty letters wide otherwise.
    minWidth: 0,
    height: 50,
    fontSize: 14,
    fontWeight: '400',
    color: Colors.txtDark,
    backgroundColor: Colors.white,
  },
  fieldOverError: { height: 40, paddingTop: 4 },
  readOnly: { color: Colors.txtDesc },
  eye: { width: 22, height: 22 },
  error: { minHeight: 16, marginBottom: 12, fontSize: 12, lineHeight: 16, color: Colors.button.danger },
})
