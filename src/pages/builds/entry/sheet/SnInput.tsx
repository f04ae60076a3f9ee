import { Image, Pressable, StyleSheet, View } from 'react-native'
import scan from '@/assets/img/device-entry/scan.png'
import { Text, TextInput } from '@/components/text/Text'
import { Colors, touchRoom } from '@/theme'
import type { Entry } from '../useEntry'
import { ModalFormItem } from './ModalFormItem'

interface Props {
  field: 'sn' | 'meterSn'
  entry: Entry
}

/** A number that is typed or scanned. That of a device counts as soon as it is in the list. */
export function SnInput({ field, entry: { form, edit, scan: openScanner, add } }: Props) {
  const ofDevice = field === 'sn'
  const label = ofDevice ? '设备SN' : '对应国网电表号'
  return (
    <ModalFormItem label={label} isOptional={!ofDevice}>
      <View style={styles.row}>
        <View style={styles.box}>
          <TextInput
            aria-label={label}
            value={form[field]}
            onChangeText={(text) => edit({ [field]: text })}
            placeholder="请扫码或手工录入"
            placeholderTextColor={Colors.txtHint}
            autoCapitalize="none"
            autoCorrect={false}
            style={styles.text}
          />
          <Pressable role="button" aria-label={`扫描${label}`} style={touchRoom(10)} onPress={() => openScanner(field)}>
            <Image source={scan} fadeDuration={0} />
          </Pressable>
        </View>
        <View style={styles.end}>
          {ofDevice && (
            <Pressable role="button" style={touchRoom(10)} onPress={add}>
              <Text style={styles.confirm}>确定</Text>
            </Pressable>
          )}
        </View>
      </View>
    </ModalFormItem>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: 36,
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: Colors.bgLight,
  },
  text: { flex: 1, minWidth: 0, height: 36, fontSize: 14, color: Colors.txtDark },
  end: { width: 44, alignItems: 'flex-end' },
  confirm: { fontSize: 14, lineHeight: 20, color: Colors.blue },
})
