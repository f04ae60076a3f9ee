import { Image, StyleSheet, TouchableOpacity } from 'react-native'
import arrowRight from '@/assets/img/common/arrow_right.png'
import { Text } from '@/components/text/Text'
import { Colors, touchRoom } from '@/theme/index'

interface Props {
  text: string
  onPress?: () => void
  color?: string
}

/** At the right end of a card's title: leads on to more about the same. */
export const CardLink = ({ text, onPress, color = Colors.txtLight }: Props) => (
  <TouchableOpacity role="link" onPress={onPress} style={[styles.link, touchRoom(12)]}>
    <Text style={[styles.text, { color }]}>{text}</Text>
    <Image source={arrowRight} style={[styles.arrow, { tintColor: color }]} />
  </TouchableOpacity>
)

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center' },
  text: { fontSize: 12, lineHeight: 16 },
  arrow: { width: 12, height: 12 },
})
