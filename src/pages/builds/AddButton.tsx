import { Image, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import add from '@/assets/img/device-entry/add.png'
import { Text } from '@/components/text/Text'
import { Colors, Dimension } from '@/theme'

interface Props {
  label: string
  onPress: () => void
  style?: StyleProp<ViewStyle>
}

export const AddButton = ({ label, onPress, style }: Props) => (
  <Pressable role="button" style={[styles.button, style]} onPress={onPress}>
    <Image source={add} fadeDuration={0} />
    <Text style={styles.text}>{label}</Text>
  </Pressable>
)

const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    height: 44,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.lightBlue,
    borderRadius: Dimension.radiusBase,
  },
  text: { flexShrink: 1, fontSize: 14, lineHeight: 20, color: Colors.blue },
})
