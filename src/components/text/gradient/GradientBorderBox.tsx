import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewProps, type ViewStyle } from 'react-native'
import { useClientLayout } from '@/hooks/useClientLayout'
import { isText } from '../isText'
import { Text } from '../Text'
import { GradientBorder } from './GradientBorder'

interface Props extends Pick<ViewProps, 'onLayout'> {
  children?: ReactNode
  style?: StyleProp<ViewStyle>
  /** Of what holds the content, be it a text or an element. */
  textStyle?: StyleProp<TextStyle>
  /** Of the frame, in place of the content's. */
  height?: number
  strokeWidth?: number
  /** Of the frame's corners. */
  radius?: number
}

/** A gradient frame around its content. */
export function GradientBorderBox({ children, style, textStyle, height, strokeWidth, radius, onLayout }: Props) {
  const [content, measure] = useClientLayout()
  return (
    <View style={style} onLayout={onLayout}>
      <GradientBorder
        width={content.width}
        height={height ?? content.height}
        strokeWidth={strokeWidth}
        radius={radius}
        style={styles.frame}
      />
      {isText(children) ? (
        <Text style={textStyle} onLayout={measure}>
          {children}
        </Text>
      ) : (
        <View style={textStyle} onLayout={measure}>
          {children}
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({ frame: { position: 'absolute', top: 0, left: 0 } })
