import label from '@/assets/img/device-entry/label-qr.png'
import { EntryModal } from './sheet/EntryModal'
import { ScanExample } from './sheet/ScanExample'
import { SnInput } from './sheet/SnInput'
import { SnList } from './sheet/SnList'
import { type SheetProps, useEntry } from './useEntry'

export function InputInverter(sheet: SheetProps) {
  const entry = useEntry('inverter', sheet)
  return (
    <EntryModal
      visible={sheet.visible}
      title="逆变器录入"
      hint="支持录入多台逆变器"
      note="当前仅支持Lumora品牌逆变器"
      entry={entry}
    >
      <SnInput field="sn" entry={entry} />
      <SnList list={entry.form.snList} onDelete={entry.remove} />
      <ScanExample src={label} info="请扫描逆变器标签上的S/N信息二维码或条形码" />
    </EntryModal>
  )
}
