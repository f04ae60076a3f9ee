import { Image, StyleSheet, TouchableOpacity } from 'react-native'
import arrowRight from '@/assets/img/common/arrow_right.png'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'

interface Props {
  text: string
  onPress: () => void
}

/** Below a part of the report: leads on to all of it. */
export const MoreLink = ({ text, onPress }: Props) => (
  <TouchableOpacity role="link" onPress={onPress} style={styles.link}>
    <Text style={styles.text}>{text}</Text>
    <Image source={arrowRight} fadeDuration={0} style={styles.arrow} />
  </TouchableOpacity>
)

const styles = StyleSheet.create({
  link: { flexDirection: 'row', alignItems: 'center', alignSelf: 'center', padding: 12 },
  text: { fontSize: 14, lineHeight: 20, color: Colors.blue },
  arrow: { width: 14, height: 14, tintColor: Colors.blue },
})
