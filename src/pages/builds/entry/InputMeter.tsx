import label from '@/assets/img/device-entry/label-bars.png'
import { Radio } from '@/components/form/Radio'
import { EntryModal } from './sheet/EntryModal'
import { Manufacturers } from './sheet/Manufacturers'
import { ModalFormItem } from './sheet/ModalFormItem'
import { ScanExample } from './sheet/ScanExample'
import { SnInput } from './sheet/SnInput'
import { SnList } from './sheet/SnList'
import { type SheetProps, useEntry } from './useEntry'

/** The platform writes "_" where the maker writes "-". */
const models = [
  { label: 'PMC350-S5', value: 'PMC350_S5' },
  { label: 'PMC350-B', value: 'PMC350_B' },
]

export function InputMeter(sheet: SheetProps) {
  const entry = useEntry('meter', sheet)
  return (
    <EntryModal
      visible={sheet.visible}
      title="电表录入"
      hint="仅支持录入一台电表"
      note="当前仅支持中电电表"
      entry={entry}
    >
      <SnInput field="sn" entry={entry} />
      <SnInput field="meterSn" entry={entry} />
      <SnList list={entry.form.snList} onDelete={entry.remove} />
      <Manufacturers kind="meter" entry={entry} />
      <ModalFormItem label="电表类型">
        <Radio options={models} val={entry.form.model} onChange={(model) => entry.edit({ model })} />
      </ModalFormItem>
      <ScanExample src={label} info="请扫描电表标签的S/N信息条形码" />
    </EntryModal>
  )
}
