import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'

interface StepsContainerProps {
  orientation: 'horizon' | 'vertical'
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

export function StepsContainer({ orientation, style, children }: StepsContainerProps) {
  return (
    <View style={style}>
      <View style={[styles.steps, orientation === 'horizon' && styles.row]}>{children}</View>
    </View>
  )
}

const styles = StyleSheet.create({
  steps: { overflow: 'hidden' },
  row: { flexDirection: 'row' },
})
