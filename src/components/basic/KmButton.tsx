import type { LinearGradientProps } from 'expo-linear-gradient'
import { StyleSheet } from 'react-native'
import { ButtonView, type CommonButtonProps } from './button/ButtonView'
import { type ButtonType, buttonColors } from './button/colors'

type KmButtonProps = CommonButtonProps &
  Pick<LinearGradientProps, 'start' | 'end' | 'colors'> & {
    type?: ButtonType
  }

/** A button of fixed size filled with a gradient. It takes presses while it is loading, too. */
export function KmButton({ type = 'default', start, end, colors, style, ...props }: KmButtonProps) {
  return (
    <ButtonView
      {...props}
      colors={buttonColors(type, props.ghost ?? false)}
      gradient={{ start, end, colors }}
      style={[styles.box, style]}
      labelStyle={styles.label}
    />
  )
}

const styles = StyleSheet.create({
  box: { maxWidth: 343, height: 50, marginRight: 12, marginBottom: 10 },
  label: { fontSize: 16, lineHeight: 22 },
})
