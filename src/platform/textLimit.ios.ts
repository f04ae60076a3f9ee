import { useRef } from 'react'
import type { TextInputProps } from 'react-native'

/** Letters that the words under way may take beyond the limit. */
const ROOM = 40

/**
 * iOS counts the letters of a Chinese word that is still being typed, and refuses them: the last words of a full text
 * could never be chosen. Here they may pass the limit until the word stands, or the field is left.
 */
export function useTextLimit(props: TextInputProps): TextInputProps {
  const {
    maxLength = Number.POSITIVE_INFINITY,
    keyboardType = 'default',
    secureTextEntry,
    onChangeText,
    onBlur,
  } = props
  const fitting = useRef(props.value ?? props.defaultValue ?? '')
  const latest = useRef('')
  if (maxLength === Number.POSITIVE_INFINITY || keyboardType !== 'default' || secureTextEntry) return props

  return {
    ...props,
    maxLength: maxLength + ROOM,
    onChangeText(typed) {
      const fits = typed.length <= maxLength
      const text = fits || isUnderWay(typed, fitting.current) ? typed : typed.slice(0, maxLength)
      if (text.length <= maxLength) fitting.current = text
      latest.current = text
      onChangeText?.(text)
    },
    onBlur(event) {
      if (latest.current.length > maxLength) onChangeText?.(latest.current.slice(0, maxLength))
      onBlur?.(event)
    },
  }
}

/** Whether a text has grown by nothing but letters, as they stand there before a word is chosen. */
function isUnderWay(text: string, before: string) {
  let start = 0
  while (start < before.length && text[start] === before[start]) start++
  const end = text.length - (before.length - start)
  return text.slice(end) === before.slice(start) && /^[a-z'\s]+$/i.test(text.slice(start, end))
}
