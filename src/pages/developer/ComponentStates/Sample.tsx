/*
 * Puts a small heading above a box that holds the given children, the frame used by the sample
 * pages. `boxes` offers two ready looks for that inner box.
 */
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'

interface SampleProps {
  name: string
  /** Of the box around the component. */
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** A component under its name. */
export function Sample({ name, style, children }: SampleProps) {
  return (
    <View>
      <Text role="heading" style={styles.name}>
        {name}
      </Text>
      <View style={style}>{children}</View>
    </View>
  )
}

/**
 * Callers combine these in a style array, where later entries win: `[boxes.row, { gap: 24 }]`
 * replaces the gap of 12.
 */
export const boxes = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  white: { padding: 16, backgroundColor: Colors.white },
})

const styles = StyleSheet.create({ name: { marginBottom: 6, fontSize: 12, color: Colors.txtDesc } })
