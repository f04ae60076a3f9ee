import type { ReactNode } from 'react'
import { Image, Pressable, StyleSheet, View } from 'react-native'
import checkedPicture from '@/assets/img/common/checked.png'
import uncheckedPicture from '@/assets/img/common/unchecked.png'

interface Props {
  checked: boolean
  /** Without it the content stands alone. */
  onPress?: () => void
  children: ReactNode
}

/** Something that can be chosen among others, after its tick. */
export function TickRow({ checked, onPress, children }: Props) {
  if (!onPress) return children
  return (
    <Pressable role="checkbox" aria-checked={checked} onPress={onPress} style={styles.row}>
      <Tick checked={checked} />
      <View style={styles.content}>{children}</View>
    </Pressable>
  )
}

export const Tick = ({ checked }: { checked: boolean }) => (
  <Image source={checked ? checkedPicture : uncheckedPicture} fadeDuration={0} style={styles.tick} />
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingLeft: 16 },
  tick: { width: 18, height: 18 },
  content: { flex: 1 },
})
