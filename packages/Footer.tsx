import type { ComponentProps } from 'react'
import { StyleSheet } from 'react-native'
import logoPicture from '@/assets/img/brand/icon-logo.png'
import { Footer as KitFooter } from '@/components/page/Footer'

/** The maker under the end of a list, whatever the app's brand. */
export function Footer({ logo = logoPicture, text = '开创智慧能源新时代', style }: ComponentProps<typeof KitFooter>) {
  return <KitFooter logo={logo} text={text} logoStyle={styles.logo} style={style} />
}

const styles = StyleSheet.create({ logo: { marginBottom: 6 } })
