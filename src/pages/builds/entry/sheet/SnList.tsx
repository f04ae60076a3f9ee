import { Image, Pressable, StyleSheet, View } from 'react-native'
import removeIcon from '@/assets/img/device-entry/remove.png'
import { TextNumber } from '@/components/text/TextNumber'
import { Colors, touchRoom } from '@/theme'

interface Props {
  list: readonly string[]
  onDelete: (sn: string) => void
}

/** The serial numbers that are going to be registered. */
export const SnList = ({ list, onDelete }: Props) =>
  list.length > 0 && (
    <View style={styles.list}>
      {list.map((sn) => (
        <View key={sn} style={styles.entry}>
          <TextNumber style={styles.sn}>{sn}</TextNumber>
          <Pressable role="button" aria-label={`移除${sn}`} style={touchRoom(8)} onPress={() => onDelete(sn)}>
            <Image source={removeIcon} fadeDuration={0} />
          </Pressable>
        </View>
      ))}
    </View>
  )

const styles = StyleSheet.create({
  list: { flexDirection: 'row', flexWrap: 'wrap', paddingVertical: 4 },
  entry: { width: '50%', minHeight: 32, paddingRight: 8, flexDirection: 'row', alignItems: 'center', gap: 6 },
  sn: { flexShrink: 1, fontSize: 14, lineHeight: 18, color: Colors.txtDark },
})
