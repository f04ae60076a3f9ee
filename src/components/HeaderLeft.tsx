import { useNavigation } from '@react-navigation/native'
import { Image, type ImageSourcePropType, Pressable, StyleSheet } from 'react-native'
import { scaleFont } from '@/theme'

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
      hitSlop={{ left: 16, right: 8 }}
      onPress={() => (typeof onBack === 'function' ? onBack() : navigation.goBack())}
    >
      <Image source={backImg} style={styles.arrow} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  area: { width: 33, height: 42, justifyContent: 'center' },
  arrow: { width: scaleFont(9), height: scaleFont(18) },
})
