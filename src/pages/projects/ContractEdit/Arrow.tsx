import { Image, StyleSheet } from 'react-native'
import arrow from '@/assets/img/components/icon-right-arrow.png'

/** Stands behind what is chosen elsewhere. */
export const Arrow = () => <Image source={arrow} fadeDuration={0} style={styles.arrow} />

const styles = StyleSheet.create({ arrow: { width: 16, height: 16 } })
