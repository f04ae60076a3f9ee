import { type ReactNode, useState } from 'react'
import { ScrollView, StyleSheet } from 'react-native'
import { TitleModal } from '@/components/dialog/TitleModal'
import { FilterOptionItem } from '@/components/form/FilterOptionItem'
import { FilterButtons } from '@/components/form/filter/FilterButtons'
import { FilterTrigger } from '@/components/form/filter/FilterTrigger'
import { toggled } from '@/utils/toggled'
import { deviceTypeGroups } from './deviceTypes'

interface Props {
  /** Those by which the list is filtered. */
  selectedDeviceTypeList: readonly string[]
  onConfirm: (types: string[]) => void
  /** The trigger in place of a funnel. */
  children?: ReactNode
}

/** A sheet to choose which kinds of devices a list shows. What is not confirmed is forgotten when it closes. */
export function DeviceTypeFilterModal({ selectedDeviceTypeList, onConfirm, children }: Props) {
  const [open, setOpen] = useState(false)
  const confirm = (types: string[]) => {
    setOpen(false)
    onConfirm(types)
  }
  return (
    <>
      <FilterTrigger count={selectedDeviceTypeList.length} onPress={() => setOpen(true)}>
        {children}
      </FilterTrigger>
      <TitleModal title="筛选" visible={open} onClose={() => setOpen(false)} maskClosable isSafeArea>
        <DeviceTypeForm selectedDeviceTypeList={selectedDeviceTypeList} onConfirm={confirm} />
      </TitleModal>
    </>
  )
}

function DeviceTypeForm({ selectedDeviceTypeList, onConfirm }: Props) {
  const [picked, setPicked] = useState(selectedDeviceTypeList)
  const confirm = () =>
    onConfirm(
      deviceTypeGroups.flatMap(({ options }) => picked.filter((type) => options.some(({ value }) => value === type))),
    )
  return (
    <>
      <ScrollView style={styles.body}>
        {deviceTypeGroups.map(({ title, options }, index) => (
          <FilterOptionItem
            key={title}
            title={title}
            target={title}
            top={index > 0 ? 20 : 0}
            minWidth={72}
            options={options}
            selected={picked}
            onOptionChange={(_, type) => setPicked(toggled(picked, type))}
          />
        ))}
      </ScrollView>
      <FilterButtons onReset={() => setPicked([])} onConfirm={confirm} />
    </>
  )
}

const styles = StyleSheet.create({ body: { height: 320 } })
