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
      onChangeText?.(cut(typed, value, maxLength))
    },
    onBlur(event) {
      setUnderWay(undefined)
      onBlur?.(event)
    },
  }
}

/** Where a text differs from the one before. */
function changeIn(text: string, before: string) {
  let start = 0
  while (start < before.length && text[start] === before[start]) start++
  let rest = before.length - start
  while (!text.slice(start).endsWith(before.slice(before.length - rest))) rest--
  return { start, end: text.length - rest }
}

/** Whether a text has grown by nothing but letters, as they stand there before a word is chosen. */
function isUnderWay(text: string, before: string) {
  const { start, end } = changeIn(text, before)
  return end - start === text.length - before.length && /^[a-z'\s]+$/i.test(text.slice(start, end))
}

/** Takes what is too much from what was typed last, wherever that stands: the end of the text is no less worth. */
function cut(text: string, before: string, limit: number) {
  const excess = text.length - limit
  const { start, end } = changeIn(text, before)
  if (excess <= 0) return text
  // A text that was too long already.
  if (end - excess < start) return text.slice(0, limit)
  // No half of an emoji stays.
  return text.slice(0, end - excess).replace(/[\ud800-\udbff]$/, '') + text.slice(end)
}
