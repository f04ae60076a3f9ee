import { useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { TitleModal } from '@/components/dialog/TitleModal'
import { FilterOptionItem } from '@/components/form/FilterOptionItem'
import { FilterButtons } from '@/components/form/filter/FilterButtons'
import { FilterTrigger } from '@/components/form/filter/FilterTrigger'
import { entriesOf } from '@/utils/entriesOf'
import { type BillFilter, countChosen, sectionsFor, toggle } from './filter'

interface Props {
  isCapital: boolean
  /** What was confirmed last. */
  filter: BillFilter
  onConfirm: (filter: BillFilter) => void
}

/** A sheet to choose which bills are listed. What is not confirmed is forgotten when it closes. */
export function BillFilterModal({ onConfirm, ...form }: Props) {
  const [open, setOpen] = useState(false)
  const confirm = (chosen: BillFilter) => {
    setOpen(false)
    onConfirm(chosen)
  }
  return (
    <>
      <FilterTrigger count={countChosen(form.filter)} onPress={() => setOpen(true)} />
      <TitleModal title="筛选" visible={open} onClose={() => setOpen(false)} maskClosable isSafeArea>
        <BillFilterForm {...form} onConfirm={confirm} />
      </TitleModal>
    </>
  )
}

function BillFilterForm({ isCapital, filter, onConfirm }: Props) {
  const [chosen, setChosen] = useState(filter)
  return (
    <>
      <ScrollView style={styles.body} contentContainerStyle={isCapital ? styles.withParty : styles.sections}>
        {sectionsFor(chosen, isCapital).map(({ key, label, list }, index) => (
          <FilterOptionItem
            key={key}
            target={key}
            title={label}
            top={index > 0 ? 20 : 0}
            minWidth={72}
            options={list}
            selected={entriesOf([chosen[key]])}
            onOptionChange={(_, value) => setChosen(toggle(chosen, key, value))}
          />
        ))}
      </ScrollView>
      <FilterButtons onReset={() => setChosen({})} onConfirm={() => onConfirm(chosen)} />
    </>
  )
}

const styles = StyleSheet.create({
  body: { marginBottom: 12 },
  // High enough for all, so that the sheet does not jump when one comes or goes. It is what scrolls that is so high: on a
  // low screen the view around it has to shrink, or the phone's own buttons would cover those below.
  sections: { minHeight: 262 },
  withParty: { minHeight: 350 },
})
