import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { useColorScheme } from '@/platform/colorScheme'
import { Colors } from '@/theme/index'

interface SectionProps {
  title: string
  /** One colour in both modes. */
  textColor?: string
  children?: ReactNode
}

/** A titled block of text that follows the device's dark mode. */
export function Section({ title, textColor, children }: SectionProps) {
  const dark = useColorScheme() === 'dark'
  return (
    <View style={styles.box}>
      <Text role="heading" style={[styles.title, { color: dark ? Colors.white : Colors.black }]}>
        {title}
      </Text>
      <Text style={[styles.text, { color: textColor ?? (dark ? Colors.lighter : Colors.darker) }]}>{children}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  box: { marginTop: 32, paddingHorizontal: 24 },
  title: { fontSize: 24, fontWeight: '600' },
  text: { marginTop: 8, fontSize: 18, fontWeight: '400' },
})
