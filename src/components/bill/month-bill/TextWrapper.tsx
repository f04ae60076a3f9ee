import { Children, cloneElement, isValidElement, type ReactElement, type ReactNode } from 'react'
import { type StyleProp, StyleSheet, type TextProps, View, type ViewStyle } from 'react-native'
import { isText } from '@/components/text/isText'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme/index'

interface Props {
  /** Up to three texts: a label, its value and the unit. */
  children: ReactNode
  style?: StyleProp<ViewStyle>
}

/** One line of a label, a value and a unit; their places decide how they look. */
export function TextWrapper({ children, style }: Props) {
  return (
    <View style={[styles.line, style]}>
      {Children.map(children, (child, place) => {
        if (isText(child)) return <Text style={styles.plain}>{child}</Text>
        return isValidElement(child) ? inPlace(child as ReactElement<TextProps>, place) : child
      })}
    </View>
  )
}

function inPlace(text: ReactElement<TextProps>, place: number) {
  const { style, children } = text.props
  const own = [styles.label, styles.value, styles.unit][place]
  return cloneElement(text, { style: [styles.plain, style, own] }, children, place === 1 ? ' ' : null)
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'baseline', minHeight: 30 },
  plain: { color: Colors.blue },
  label: { fontSize: 14, fontWeight: 'bold' },
  value: { fontSize: 20 },
  unit: { fontSize: 12 },
})
