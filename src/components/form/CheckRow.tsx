import { Image, Pressable, StyleSheet } from 'react-native'
import checked from '@/assets/img/common/checked.png'
import unchecked from '@/assets/img/common/unchecked.png'
import { Text } from '@/components/text/Text'
import { Colors } from '@/theme/index'

interface Props {
  name?: string
  isChosen: boolean
  onPress: () => void
}

export const CHECK_ROW = 40

/** An option in a sheet from which any number can be chosen. */
export const CheckRow = ({ name, isChosen, onPress }: Props) => (
  <Pressable role="checkbox" aria-checked={isChosen} style={styles.row} onPress={onPress}>
    <Text numberOfLines={1} style={[styles.name, isChosen && styles.chosen]}>
      {name}
    </Text>
    <Image source={isChosen ? checked : unchecked} fadeDuration={0} style={styles.tick} />
  </Pressable>
)

const styles = StyleSheet.create({
  row: { height: CHECK_ROW, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16 },
  name: { flex: 1, fontSize: 14, color: Colors.txtDark },
  chosen: { color: Colors.blue },
  tick: { width: 17, height: 17 },
})
