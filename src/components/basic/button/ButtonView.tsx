import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient'
import type { ReactNode } from 'react'
import {
  ActivityIndicator,
  type GestureResponderEvent,
  Image,
  type ImageSourcePropType,
  Pressable,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors, scaleFont } from '@/theme/index'
import type { ButtonColors } from './colors'

/** What every button of the app takes. */
export interface CommonButtonProps {
  /** Outlined instead of filled. */
  ghost?: boolean
  disabled?: boolean
  loading?: boolean
  /** Stands before the label. */
  icon?: ImageSourcePropType
  onPress?: (event: GestureResponderEvent) => void
  /** Its `borderRadius` rounds the whole button. */
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

interface ButtonViewProps extends CommonButtonProps {
  colors: ButtonColors
  labelStyle: StyleProp<TextStyle>
  gradient?: Pick<LinearGradientProps, 'start' | 'end' | 'colors'>
  testID?: string
}

/** The body of a button under a veil while it is pressed or disabled. */
export function ButtonView({
  colors,
  labelStyle,
  gradient,
  disabled,
  loading,
  icon,
  style,
  ...props
}: ButtonViewProps) {
  const radius = { borderRadius: StyleSheet.flatten(style)?.borderRadius || 2 }
  const border = colors.border ? { borderWidth: 1, borderColor: colors.border } : null
  const body = [styles.body, { backgroundColor: colors.body }, radius]
  const content = (
    <>
      {icon ? <Image source={icon} style={styles.icon} fadeDuration={0} /> : null}
      {loading ? <ActivityIndicator size="small" color={colors.label} style={styles.spinner} /> : null}
      <Text numberOfLines={1} style={[styles.label, { color: colors.label }, labelStyle]}>
        {props.children}
      </Text>
    </>
  )
  return (
    <Pressable
      role="button"
      aria-busy={loading}
      disabled={disabled}
      onPress={props.onPress}
      testID={props.testID}
      style={[styles.box, border, style, radius]}
    >
      {({ pressed }) => (
        <>
          {gradient ? (
            <LinearGradient {...gradient} style={body}>
              {content}
            </LinearGradient>
          ) : (
            <View style={body}>{content}</View>
          )}
          {disabled || pressed ? (
            <View style={[styles.veil, radius, disabled ? styles.disabledVeil : colors.pressedVeil]} />
          ) : null}
        </>
      )}
    </Pressable>
  )
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', justifyContent: 'center', width: '100%', marginBottom: scaleFont(10) },
  body: { flexGrow: 1, flexShrink: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  icon: { width: scaleFont(16), height: scaleFont(16), marginRight: scaleFont(4) },
  spinner: { marginRight: 4 },
  label: { flexShrink: 1, fontWeight: '400' },
  veil: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, pointerEvents: 'none' },
  disabledVeil: { backgroundColor: Colors.white, opacity: 0.7 },
})
