import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { TitleModal } from '@/components/dialog/TitleModal'
import { CheckRow } from '@/components/form/CheckRow'
import { PickerField } from '@/components/form/select/PickerField'
import { Empty } from '@/components/page/Empty'
import { FootBar, FootButton } from '@/components/page/FootBar'
import { Arrow } from './Arrow'
import { type ChoiceOption, codesIn, namesOf } from './template'

interface Props {
  label: string
  options: readonly ChoiceOption[]
  /** The codes of what is chosen, joined by commas. */
  value: string
  onChange: (value: string) => void
}

/** A field for any number of options. */
export function MultiSelectInput({ label, options, value, onChange }: Props) {
  const [choosing, setChoosing] = useState(false)
  return (
    <>
      <PickerField
        aria-label={label}
        placeholder={`请选择${label}`}
        value={namesOf(options, value)}
        suffix={<Arrow />}
        onPress={() => setChoosing(true)}
      />
      {choosing && (
        <ChoiceSheet
          options={options}
          chosen={codesIn(value)}
          onClose={() => setChoosing(false)}
          onConfirm={(codes) => {
            setChoosing(false)
            onChange(codes.join(','))
          }}
        />
      )}
    </>
  )
}

interface SheetProps {
  options: readonly ChoiceOption[]
  chosen: readonly string[]
  onClose: () => void
  onConfirm: (codes: readonly string[]) => void
}

/** What is ticked counts once it is confirmed. */
function ChoiceSheet({ options, chosen, onClose, onConfirm }: SheetProps) {
  const [codes, setCodes] = useState(chosen)
  const toggle = (code: string) =>
    setCodes(codes.includes(code) ? codes.filter((known) => known !== code) : [...codes, code])
  return (
    <TitleModal visible title="请选择设备" isSafeArea onClose={onClose}>
      <ScrollView style={styles.options}>
        {options.map(({ code, name }) => (
          <CheckRow key={code} name={name} isChosen={codes.includes(code)} onPress={() => toggle(code)} />
        ))}
        {options.length === 0 && <Empty desc="暂无数据" />}
      </ScrollView>
      <FootBar>
        <FootButton type="primary" onPress={() => onConfirm(codes)}>
          确定
        </FootButton>
      </FootBar>
    </TitleModal>
  )
}

const styles = StyleSheet.create({ options: { flexGrow: 0, flexShrink: 1, minHeight: 120 } })
