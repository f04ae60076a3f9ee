import { StyleSheet } from 'react-native'
import label from '@/assets/img/device-entry/label-qr.png'
import { TextInput } from '@/components/text/Text'
import { Colors } from '@/theme'
import { EntryModal } from './sheet/EntryModal'
import { Manufacturers } from './sheet/Manufacturers'
import { ModalFormItem } from './sheet/ModalFormItem'
import { ScanExample } from './sheet/ScanExample'
import { SnInput } from './sheet/SnInput'
import { SnList } from './sheet/SnList'
import { type SheetProps, useEntry } from './useEntry'

export function InputCollector(sheet: SheetProps) {
  const entry = useEntry('collector', sheet)
  return (
    <EntryModal visible={sheet.visible} title="红外数据采集器录入" hint="仅支持录入一台红外数据采集器" entry={entry}>
      <SnInput field="sn" entry={entry} />
      <SnInput field="meterSn" entry={entry} />
      <SnList list={entry.form.snList} onDelete={entry.remove} />
      <Manufacturers kind="collector" entry={entry} />
      <ModalFormItem label="倍率">
        <TextInput
          aria-label="倍率"
          value={entry.form.coefficient}
          onChangeText={(coefficient) => entry.edit({ coefficient })}
          placeholder="请录入倍率"
          placeholderTextColor={Colors.txtHint}
          keyboardType="numeric"
          style={styles.coefficient}
        />
      </ModalFormItem>
      <ScanExample src={label} info="请扫描红外数据采集器标签上的S/N信息二维码或条形码" />
    </EntryModal>
  )
}

const styles = StyleSheet.create({
  coefficient: {
    height: 36,
    marginRight: 44,
    paddingHorizontal: 8,
    borderRadius: 4,
    fontSize: 14,
    color: Colors.txtDark,
    backgroundColor: Colors.bgLight,
  },
})
