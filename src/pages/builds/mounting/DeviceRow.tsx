import { Image, Pressable, StyleSheet, View } from 'react-native'
import picture from '@/assets/img/pickers/chosen.png'
import { Text } from '@/components/text/Text'
import type { MountDevice } from '@/services/endpoints/builds.records'
import { Colors } from '@/theme'
import { MISSING } from '@/utils/number'

interface Props {
  device: MountDevice
  /** Puts the kind of meter behind its serial number. */
  showsType: boolean
  chosen: boolean
  disabled?: boolean
  onPress: () => void
}

export const DeviceRow = ({ device: { code, typeName }, showsType, chosen, disabled, onPress }: Props) => (
  <Pressable role="checkbox" aria-checked={chosen} disabled={disabled} style={styles.row} onPress={onPress}>
    <Text style={[styles.name, chosen && styles.chosen]}>
      {`${code || MISSING}${showsType && typeName ? `（${typeName}）` : ''}`}
    </Text>
    {chosen ? <Image source={picture} fadeDuration={0} style={styles.mark} /> : <View style={styles.ring} />}
  </Pressable>
)

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 40, paddingVertical: 6 },
  name: { flex: 1, minWidth: 0, marginRight: 12, fontSize: 14, lineHeight: 20, color: Colors.txtDark },
  chosen: { color: Colors.blue },
  mark: { width: 16, height: 16 },
  ring: { width: 15, height: 15, borderWidth: 1, borderRadius: 8, borderColor: Colors.txtDesc },
})
