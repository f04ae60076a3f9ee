import { Colors } from '@/theme/index'

export type ButtonType = keyof typeof Colors.button

export interface ButtonColors {
  /** None: the box shows through. */
  body?: string
  border?: string
  label: string
  pressedVeil: { backgroundColor: string; opacity: number }
}

export function buttonColors(type: ButtonType, ghost: boolean): ButtonColors {
  if (type === 'default') {
    const border = Colors.borderDark
    return {
      body: Colors.button.default,
      border,
      label: ghost ? border : Colors.txtDark,
      pressedVeil: { backgroundColor: border, opacity: 0.4 },
    }
  }
  const color = Colors.button[type]
  if (ghost) {
    return { body: Colors.white, border: color, label: color, pressedVeil: { backgroundColor: color, opacity: 0.1 } }
  }
  return { body: color, label: Colors.txtWhite, pressedVeil: { backgroundColor: Colors.black, opacity: 0.2 } }
}
