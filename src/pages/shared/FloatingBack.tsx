import { Image, Pressable, StyleSheet } from 'react-native'
import darkArrow from '@/assets/img/components/icon-back.png'
import whiteArrow from '@/assets/img/components/icon-white-back.png'
import { useGoBack } from '@/hooks/useGoBack'
import { Dimension, scaleFont } from '@/theme'

/** The back arrow of a page without a header, over its content. */
export function FloatingBack({ dark = false }: { dark?: boolean }) {
  const goBack = useGoBack()
  return (
    <Pressable role="button" aria-label="返回" style={styles.area} onPress={goBack}>
      <Image source={dark ? darkArrow : whiteArrow} fadeDuration={0} style={styles.arrow} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    top: Dimension.statusBarHeight + 6,
    left: 4,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  arrow: { width: scaleFont(9), height: scaleFont(18) },
})
