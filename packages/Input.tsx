import { type ReactNode, useState } from 'react'
import {
  Image,
  type ImageSourcePropType,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import cancel from '@/assets/img/components/icon-cancel.png'
import {
  type InputRule,
  type InputType,
  keyboards,
  patternError,
  requiredError,
  rulesFor,
} from '@/components/form/input/rules'
import { Text, TextInput } from '@/components/text/Text'
import { useFollowingState } from '@/hooks/useFollowingState'
import { Colors } from './constants'
import { useThemeObject } from './theme/ThemeProvider'

export interface InputProps extends Omit<TextInputProps, 'onChange' | 'style'> {
  type?: InputType
  /** Stands above the field. */
  label?: string
  value?: string
  /** `valid`: whether the text before this change was free of errors. */
  onChange?: (text: string, valid: boolean) => void
  required?: boolean
  /** Read once, when the field appears. */
  rules?: readonly InputRule[]
  /** Replaces the look of a text that cannot be edited. */
  editUnableStyle?: StyleProp<TextStyle>
  prefixIcon?: ImageSourcePropType
  suffix?: ReactNode
  style?: StyleProp<ViewStyle>
  /** Of the row that holds the field. */
  innerStyle?: StyleProp<ViewStyle>
}

/** A line to write in. It asks for a missing text after each edit, and looks at the form of the text when it is left. */
export function Input(props: InputProps) {
  const { type, label, value = '', onChange, required, rules: ownRules, editable, editUnableStyle, ...rest } = props
  const { prefixIcon, suffix, style, innerStyle, onBlur, ...fieldProps } = rest
  const colors = useThemeObject()
  const [text, setText] = useFollowingState(value)
  const [touched, setTouched] = useState(false)
  const [rules] = useState(() => rulesFor(type, ownRules))
  /** What was wrong when the field was last left with this text in it. */
  const [left, setLeft] = useState<{ text: string; error: string }>()
  const missing = touched ? requiredError(text, rules, required) : ''
  const error = missing || (left?.text === text ? left.error : '')

  function edit(next: string) {
    setTouched(true)
    setLeft(undefined)
    setText(next)
    onChange?.(next, !error)
  }

  return (
    <View style={style}>
      {label ? (
        <Text style={[styles.label, { color: editable === false ? colors.$inputPlaceholder : colors.$inputLabel }]}>
          {label}
        </Text>
      ) : null}
      <View style={[styles.row, innerStyle]}>
        {prefixIcon ? (
          <View style={styles.prefix}>
            <Image source={prefixIcon} style={styles.prefixIcon} />
            <View style={styles.prefixLine} />
          </View>
        ) : null}
        <View style={styles.content}>
          <TextInput
            aria-label={label}
            keyboardType={type && keyboards[type]}
            {...fieldProps}
            value={text}
            onChangeText={edit}
            onBlur={(event) => {
              onBlur?.(event)
              if (rules.some((rule) => 'pattern' in rule))
                setLeft({ text, error: requiredError(text, rules, required) || patternError(text, rules) })
            }}
            editable={editable}
            secureTextEntry={type === 'password'}
            placeholderTextColor={colors.$inputPlaceholder}
            style={[
              styles.field,
              { color: colors.$inputText },
              editable === false && (editUnableStyle ?? { color: colors.$inputPlaceholder }),
            ]}
          />
          {suffix}
          {text && editable !== false ? (
            <Pressable role="button" aria-label="清空" style={styles.clear} onPress={() => edit('')}>
              <Image source={cancel} style={styles.cross} />
            </Pressable>
          ) : null}
        </View>
      </View>
      {error ? (
        <Text role="alert" style={[styles.error, { color: colors.$inputError }]}>
          {error}
        </Text>
      ) : null}
    </View>
  )
}

const CORNER = 5

const styles = StyleSheet.create({
  label: { height: 18, marginBottom: 10, fontSize: 14, lineHeight: 18 },
  row: { flexDirection: 'row', alignItems: 'center', width: '100%', height: 50 },
  prefix: {
    flexDirection: 'row',
    alignItems: 'center',
    height: '100%',
    paddingLeft: 15,
    borderTopLeftRadius: CORNER,
    borderBottomLeftRadius: CORNER,
    backgroundColor: Colors.white,
  },
  prefixIcon: { width: 20, height: 20, resizeMode: 'contain' },
  prefixLine: { width: 1, height: 30, marginLeft: 15, backgroundColor: '#F6F9FC' },
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: '100%',
    paddingLeft: 15,
    borderTopRightRadius: CORNER,
    borderBottomRightRadius: CORNER,
    backgroundColor: Colors.white,
  },
  field: { flex: 1, height: 50, fontSize: 14, fontWeight: '400' },
  clear: { width: 50, height: '100%', paddingLeft: 20, justifyContent: 'center' },
  cross: { width: 15, height: 15 },
  error: { marginTop: 12, fontSize: 12, fontWeight: '500', lineHeight: 16 },
})
