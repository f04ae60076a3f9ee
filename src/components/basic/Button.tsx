import type { StyleProp, TextStyle } from 'react-native'
import { useRestOfForm } from '@/components/form/Form'
import { scaleFont } from '@/theme/index'
import { ButtonView, type CommonButtonProps } from './button/ButtonView'
import { type ButtonType, buttonColors } from './button/colors'

const heights = { large: 50, base: 40, middle: 32, small: 20 }

const labels = {
  large: { fontSize: 16, lineHeight: 22 },
  base: { fontSize: 14, lineHeight: 20 },
  middle: { fontSize: 14, lineHeight: 20 },
  small: { fontSize: 12, lineHeight: 16 },
}

export interface ButtonProps extends CommonButtonProps {
  type?: ButtonType
  size?: keyof typeof heights
  /** Replaces the colour of the body, not those of the border and the label. */
  bgColor?: string
  textStyle?: StyleProp<TextStyle>
  testID?: string
}

/** The app's standard button. While it is loading neither it nor the form around it takes presses. */
export function Button({ type = 'default', size = 'large', bgColor, style, textStyle, ...props }: ButtonProps) {
  useRestOfForm(props.loading)
  const colors = buttonColors(type, props.ghost ?? false)
  return (
    <ButtonView
      {...props}
      colors={bgColor ? { ...colors, body: bgColor } : colors}
      onPress={props.loading ? undefined : props.onPress}
      style={[{ height: scaleFont(heights[size]) }, style]}
      labelStyle={[labels[size], textStyle]}
    />
  )
}
