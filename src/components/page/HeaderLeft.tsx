import { useNavigation } from '@react-navigation/native'
import { Image, type ImageSourcePropType, Pressable, StyleSheet } from 'react-native'
import { scaleFont } from '@/theme/index'

/** What a header keeps free at its two ends. */
export const HEADER_EDGE = 16
export const BACK_BUTTON_WIDTH = 33

export interface BackButton {
  backImg: ImageSourcePropType
  /** Replaces going back. */
  onBack?(): void
}

/** The back button of a page header. The first screen of a stack has none. */
export function HeaderLeft({ canGoBack, backImg, onBack }: BackButton & { canGoBack?: boolean }) {
  const navigation = useNavigation()
  if (!canGoBack) return null
  return (
    <Pressable
      testID="com.lumora.tavioapp:id/goBack-pressable"
      role="button"
      aria-label="返回"
      style={styles.area}
      onPress={() => (typeof onBack === 'function' ? onBack() : navigation.goBack())}
    >
      <Image source={backImg} style={styles.arrow} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  // Reaches to the edge of the screen.
  area: {
    width: HEADER_EDGE + BACK_BUTTON_WIDTH,
    height: 42,
    marginLeft: -HEADER_EDGE,
    paddingLeft: HEADER_EDGE,
    justifyContent: 'center',
  },
  arrow: { width: scaleFont(9), height: scaleFont(18) },
})
