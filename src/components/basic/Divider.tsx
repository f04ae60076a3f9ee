import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { isText } from '@/components/text/isText'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme/index'
import { ThinLine } from './ThinLine'

interface DividerProps {
  dashed?: boolean
  color?: string
  style?: StyleProp<ViewStyle>
  /** A caption in the middle of the line. */
  children?: ReactNode
}

export function Divider({ dashed, color = Colors.borderDark, style, children }: DividerProps) {
  const line = <ThinLine dashed={dashed} color={color} />
  return (
    <View style={[styles.row, style]}>
      {line}
      {children ? (
        <>
          <View style={styles.caption}>
            {isText(children) ? (
              <Text numberOfLines={1} style={styles.text}>
                {children}
              </Text>
            ) : (
              children
            )}
          </View>
          {line}
        </>
      ) : null}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', width: '100%', height: 1, marginBottom: 20 },
  caption: { flexShrink: 1, height: 22 },
  text: { marginHorizontal: 12, fontSize: 16, fontWeight: '400', lineHeight: 22, color: Colors.txtDark },
})
