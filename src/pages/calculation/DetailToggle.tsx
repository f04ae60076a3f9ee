import { Image, StyleSheet, TouchableOpacity } from 'react-native'
import arrowDown from '@/assets/img/components/icon-arrow-bottom.png'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'

interface Props {
  expanded: boolean
  onPress: () => void
}

/** Unfolds the further costs of a project. */
export const DetailToggle = ({ expanded, onPress }: Props) => (
  <TouchableOpacity role="button" aria-expanded={expanded} onPress={onPress} style={styles.toggle}>
    <Text style={styles.text}>详细</Text>
    <Image source={arrowDown} fadeDuration={0} style={[styles.arrow, expanded && styles.turned]} />
  </TouchableOpacity>
)

const styles = StyleSheet.create({
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    height: 44,
    marginBottom: 12,
  },
  text: { fontSize: 14, lineHeight: 20, color: Colors.blue },
  arrow: { width: 12, height: 12 },
  turned: { transform: [{ rotate: '180deg' }] },
})
