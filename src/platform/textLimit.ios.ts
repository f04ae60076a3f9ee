import { useState } from 'react'
import type { TextInputProps } from 'react-native'

/** Letters that the words under way may take beyond the limit. */
const ROOM = 40

/**
 * iOS counts the letters of a Chinese word that is still being typed, and refuses them: the last words of a full text
 * could never be chosen. Here they may pass the limit in the field until the word stands, or the field is left. The form
 * never hears of them.
 */
export function useTextLimit(props: TextInputProps): TextInputProps {
  const { value, maxLength, keyboardType = 'default', secureTextEntry, onChangeText, onBlur } = props
  const [underWay, setUnderWay] = useState<{ text: string; after: string }>()
  if (value === undefined || maxLength === undefined || keyboardType !== 'default' || secureTextEntry) return props

  return {
    ...props,
    maxLength: maxLength + ROOM,
    value: underWay?.after === value ? underWay.text : value,
    onChangeText(typed) {
      if (typed.length > maxLength && isUnderWay(typed, value)) return setUnderWay({ text: typed, after: value })
      setUnderWay(undefined)
      onChangeText?.(typed.slice(0, maxLength))
    },
    onBlur(event) {
      setUnderWay(undefined)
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
