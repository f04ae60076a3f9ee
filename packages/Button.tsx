import { type StyleProp, StyleSheet, type TextStyle } from 'react-native'
import { ButtonView, type CommonButtonProps } from '@/components/basic/button/ButtonView'
import type { ButtonColors } from '@/components/basic/button/colors'
import { useThemeObject } from './theme/ThemeProvider'
import type { ThemePalette } from './theme/themes'

type ButtonType = 'default' | 'primary' | 'danger'

interface ButtonProps extends CommonButtonProps {
  type?: ButtonType
  textStyle?: StyleProp<TextStyle>
}

/** A button of one size. It takes presses while it is loading, too. */
export function Button({ type = 'default', style, textStyle, ...props }: ButtonProps) {
  return (
    <ButtonView
      {...props}
      colors={buttonColors(useThemeObject(), type, props.ghost ?? false)}
      style={[styles.box, style]}
      labelStyle={[styles.label, textStyle]}
    />
  )
}

function buttonColors(palette: ThemePalette, type: ButtonType, ghost: boolean): ButtonColors {
  const { transparent, black, $text, $btnDefault, $btnDefaultText, $btnPrimary, $btnPrimaryText, $error } = palette
  if (type === 'default') {
    const border = ghost ? $btnDefaultText : $btnDefault
    return {
      body: ghost ? transparent : $btnDefault,
      border,
      // One palette has the same grey for the body and for its text.
      label: ghost ? $btnDefaultText : $text,
      pressedVeil: { backgroundColor: border, opacity: 0.4 },
    }
  }
  const color = type === 'primary' ? $btnPrimary : $error
  if (ghost) {
    return { body: transparent, border: color, label: color, pressedVeil: { backgroundColor: color, opacity: 0.1 } }
  }
  return { body: color, label: $btnPrimaryText, pressedVeil: { backgroundColor: black, opacity: 0.2 } }
}

const styles = StyleSheet.create({
  box: { height: 50, marginBottom: 10 },
  label: { fontSize: 16, lineHeight: 22 },
})
