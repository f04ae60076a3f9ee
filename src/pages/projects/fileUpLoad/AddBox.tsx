import { Image, type ImageRequireSource, StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors, Dimension } from '@/theme'

/** Invites to add the first file of its kind. */
export const AddBox = ({ icon, label }: { icon: ImageRequireSource; label: string }) => (
  <View style={styles.box}>
    <Image source={icon} fadeDuration={0} style={styles.icon} />
    <Text style={styles.label}>{label}</Text>
  </View>
)

const styles = StyleSheet.create({
  box: {
    width: Dimension.deviceW - 32,
    height: 110,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: '#9CC8F8',
    borderRadius: 8,
    backgroundColor: Colors.noticeBgc,
  },
  icon: { width: 32, height: 32 },
  label: { fontSize: 14, lineHeight: 20, color: Colors.blue },
})
