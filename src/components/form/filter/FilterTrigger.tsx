import type { ReactNode } from 'react'
import { Image, type ImageStyle, Pressable, type StyleProp, StyleSheet } from 'react-native'
import funnel from '@/assets/img/components/filter-img.png'
import { Text } from '@/components/text/Text'
import { Colors, touchRoom } from '@/theme/index'

interface Props {
  onPress: () => void
  /** How much is chosen in the filter. */
  count?: number
  /** In place of a funnel; it tells by itself what is chosen. */
  children?: ReactNode
  /** Laid over that of the funnel. */
  imgStyle?: StyleProp<ImageStyle>
}

export const FilterTrigger = ({ onPress, count = 0, children, imgStyle }: Props) => (
  <Pressable
    role="button"
    aria-label={count > 0 ? `筛选，已选${count}项` : '筛选'}
    style={touchRoom(14)}
    onPress={onPress}
  >
    {children ?? <Image source={funnel} fadeDuration={0} style={[styles.funnel, imgStyle]} />}
    {count > 0 && !children && <Text style={styles.count}>{count}</Text>}
  </Pressable>
)

const styles = StyleSheet.create({
  funnel: { width: 16, height: 18, marginTop: 3, resizeMode: 'contain' },
  count: {
    position: 'absolute',
    top: 8,
    right: 7,
    minWidth: 14,
    height: 14,
    paddingHorizontal: 2,
    borderRadius: 7,
    fontSize: 9,
    lineHeight: 14,
    color: Colors.txtWhite,
    textAlign: 'center',
    backgroundColor: '#FF000B',
    overflow: 'hidden',
  },
})
