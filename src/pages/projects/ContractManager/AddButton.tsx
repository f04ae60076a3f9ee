import { Image, Pressable, StyleSheet } from 'react-native'
import add from '@/assets/img/project/add-contract.png'
import { Text } from '@/components/text/Text'
import { Colors, Dimension } from '@/theme'

export const AddButton = ({ onPress }: { onPress: () => void }) => (
  <Pressable role="button" style={styles.button} onPress={onPress}>
    <Image source={add} fadeDuration={0} />
    <Text style={styles.text}>新增项目</Text>
  </Pressable>
)

const styles = StyleSheet.create({
  button: {
    height: 150,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: 'rgba(10, 117, 238, 0.35)',
    borderRadius: Dimension.radiusSmall,
  },
  text: { fontSize: 14, lineHeight: 20, color: Colors.blue },
})
