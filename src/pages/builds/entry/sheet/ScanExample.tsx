import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme'

interface Props {
  src: ImageSourcePropType
  info: string
}

/** Shows where on a device its code is. */
export const ScanExample = ({ src, info }: Props) => (
  <View style={styles.example}>
    <Image source={src} fadeDuration={0} style={styles.label} />
    <Text style={styles.info}>{info}</Text>
  </View>
)

const styles = StyleSheet.create({
  example: { alignItems: 'center', paddingVertical: 16 },
  label: { width: 240, height: 112 },
  info: { marginTop: 8, fontSize: 12, lineHeight: 18, color: Colors.txtDesc, textAlign: 'center' },
})
