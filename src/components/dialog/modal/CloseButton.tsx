import { Image, Pressable, StyleSheet } from 'react-native'
import close from '@/assets/img/components/icon-close.png'

interface Props {
  onPress?(): void
  /** Width and height of the cross. */
  size: number
  top?: number
}

/** The cross in the upper right corner of a dialog. */
export function CloseButton({ onPress, size, top = 0 }: Props) {
  return (
    <Pressable role="button" aria-label="关闭" style={[styles.area, { top }]} onPress={onPress}>
      <Image source={close} style={{ width: size, height: size }} fadeDuration={0} />
    </Pressable>
  )
}

const styles = StyleSheet.create({
  area: {
    position: 'absolute',
    right: 0,
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    zIndex: 1,
  },
})
