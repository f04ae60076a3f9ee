import type { ReactNode } from 'react'
import { Image, Pressable, StyleSheet } from 'react-native'
import funnel from '@/assets/img/components/filter-img.png'
import { touchRoom } from '@/theme/index'

interface Props {
  onPress: () => void
  /** In place of a funnel. */
  children?: ReactNode
}

export const FilterTrigger = ({ onPress, children }: Props) => (
  <Pressable role="button" aria-label="筛选" style={touchRoom(10)} onPress={onPress}>
    {children ?? <Image source={funnel} fadeDuration={0} style={styles.funnel} />}
  </Pressable>
)

const styles = StyleSheet.create({ funnel: { width: 16, height: 18, marginTop: 3, resizeMode: 'contain' } })
