import { Image, StyleSheet, View } from 'react-native'
import offline from '@/assets/img/device/offline.png'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme/index'

/** Lies on the card below, whose figures may be grey. */
export const OfflineTip = () => (
  <View style={styles.bar}>
    <Image source={offline} fadeDuration={0} style={styles.icon} />
    <Text numberOfLines={1} style={styles.text}>
      灰色数据表示已离线，仅供参考
    </Text>
  </View>
)

/** Style of that card. */
export const belowTip = { borderTopLeftRadius: 0, borderTopRightRadius: 0 }

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 28,
    paddingHorizontal: 16,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: '#F6F6F6',
  },
  icon: { width: 16, height: 16, marginRight: 6 },
  text: { fontSize: 12, color: Colors.txtLight },
})
