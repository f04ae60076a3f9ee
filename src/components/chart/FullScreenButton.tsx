import { Image, StyleSheet, TouchableOpacity, View } from 'react-native'
import fullScreen from '@/assets/img/station-profit/full-screen.png'
import { Text } from '@/components/text/Text'
import { Colors, touchRoom } from '@/theme'

/** At the right end of a card's title: opens its chart on its side. */
export const FullScreenButton = ({ onPress }: { onPress: () => void }) => (
  <TouchableOpacity role="link" onPress={onPress} style={touchRoom(8)}>
    <View style={styles.chip}>
      <Image source={fullScreen} fadeDuration={0} />
      <Text style={styles.text}>全屏</Text>
    </View>
  </TouchableOpacity>
)

const styles = StyleSheet.create({
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderRadius: 4,
    backgroundColor: Colors.bgLight,
  },
  text: { fontSize: 12, lineHeight: 16, color: Colors.txtLight },
})
