import { type Ref, useState } from 'react'
import {
  Text as NativeText,
  TextInput as NativeTextInput,
  type StyleProp,
  StyleSheet,
  type TextInputInstance,
  type TextInputProps,
  type TextInstance,
  type TextProps,
  type TextStyle,
} from 'react-native'
import { useOwnLetters } from '@/platform/ownLetters'
import { useTextLimit } from '@/platform/textLimit'
import { scaleFont, widthRate } from '@/theme/index'
import { plainNumber } from '@/utils/number'

function scaled(style: StyleProp<TextStyle>): StyleProp<TextStyle> {
  if (widthRate === 1) return style
  const { fontSize, lineHeight, ...rest } = StyleSheet.flatten(style) ?? {}
  return {
    ...rest,
    ...(fontSize ? { fontSize: scaleFont(fontSize) } : {}),
    ...(lineHeight ? { lineHeight: scaleFont(lineHeight) } : {}),
  }
}

/** The app's text: its size follows the width of the screen, not the system's font setting. */
export function Text({ style, ...props }: TextProps & { ref?: Ref<TextInstance> }) {
  return <NativeText {...props} allowFontScaling={false} style={useOwnLetters(scaled(style))} />
}

const numberKeyboards: readonly TextInputProps['keyboardType'][] = [
  'numeric',
  'decimal-pad',
  'number-pad',
  'numbers-and-punctuation',
]

/**
 * Above a number keyboard a field hands on a plain number. Signs that only look different stay in it until it is left: a
 * text that is changed under the user's hands sends his cursor to its end.
 */
function usePlainNumber(props: TextInputProps): TextInputProps {
  const { value, keyboardType, onChangeText, onBlur } = props
  const [typed, setTyped] = useState('')
  if (!numberKeyboards.includes(keyboardType)) return props
  return {
    ...props,
    value: typed.length === value?.length && plainNumber(typed) === value ? typed : value,
    onChangeText(text) {
      setTyped(text)
      onChangeText?.(plainNumber(text))
    },
    onBlur(event) {
      setTyped('')
      onBlur?.(event)
    },
  }
}

export function TextInput({ style, ...props }: TextInputProps & { ref?: Ref<TextInputInstance> }) {
  return (
    <NativeTextInput
      // An iPhone's number pad has no key to put it away. The toolkit would set an English one above some, none above others.
      // Native fields are used again: one that had several lines has lost the label, and is told only what changes.
      inputAccessoryViewButtonLabel={props.multiline ? undefined : '完成'}
      {...usePlainNumber(useTextLimit(props))}
      allowFontScaling={false}
      style={useOwnLetters([styles.field, scaled(style)])}
    />
  )
}

const styles = StyleSheet.create({
  field: {
    // Android's own padding would cut the text of low fields.
    padding: 0,
    // The caret shows the focus; a browser would draw a frame, too.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
})
