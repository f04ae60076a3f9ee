import { useState } from 'react'
import { useTextOverflow } from '@/platform/textOverflow'
import { TextToast, type TextToastProps } from './TextToast'

const STEP = 0.5
/** Smaller texts cannot be read, and a text in a box without width would never fit. */
const SMALLEST = 8

interface AdjustTextProps extends TextToastProps {
  initFontSize?: number
}

/** A text that shrinks until it fits its lines; the next text begins at the full size again. */
export function AdjustText({ numberOfLines = 1, initFontSize = 20, style, ...props }: AdjustTextProps) {
  const text = String(props.children)
  const [fitted, setFitted] = useState(text)
  const [fontSize, setFontSize] = useState(initFontSize)
  if (text !== fitted) {
    setFitted(text)
    setFontSize(initFontSize)
  }
  const fit = useTextOverflow(numberOfLines, () => setFontSize(Math.max(fontSize - STEP, Math.min(SMALLEST, fontSize))))
  return <TextToast {...props} {...fit} numberOfLines={numberOfLines} style={[style, { fontSize }]} />
}
