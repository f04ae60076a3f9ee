import { Image, Pressable, StyleSheet } from 'react-native'
import highestFirst from '@/assets/img/score-rank/highest-first.png'
import lowestFirst from '@/assets/img/score-rank/lowest-first.png'

interface Props {
  /** The highest first. */
  isPositive: boolean
  onChange: (isPositive: boolean) => void
}

export const SortOrderToggle = ({ isPositive, onChange }: Props) => (
  <Pressable
    role="button"
    aria-label={isPositive ? '从高到低' : '从低到高'}
    onPress={() => onChange(!isPositive)}
    style={styles.toggle}
  >
    <Image source={isPositive ? highestFirst : lowestFirst} fadeDuration={0} style={styles.picture} />
  </Pressable>
)

const styles = StyleSheet.create({
  toggle: { alignSelf: 'flex-end', padding: 13 },
  picture: { width: 16, height: 13 },
})
