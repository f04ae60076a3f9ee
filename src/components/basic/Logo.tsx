import type { ReactNode } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import logo from '@/assets/img/components/logo.png'
import { Text } from '@/components/text/Text'

export function Logo({ tintColor, children }: { tintColor?: string; children?: ReactNode }) {
  return (
    <View style={styles.box}>
      <Image source={logo} style={styles.logo} />
      <Text style={{ color: tintColor }}>{children}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  box: { alignItems: 'center' },
  logo: { width: 50, height: 50 },
})
