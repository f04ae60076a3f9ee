import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { RadioSelectModal } from '@/components/dialog/RadioSelectModal'
import { LONG, useToast } from '@/components/dialog/useToast'
import { useLoad } from '@/hooks/useLoad'
import { useApi } from '@/services/useApi'
import { entriesOf } from '@/utils/entriesOf'
import { PickedField } from '../form/PickedField'
import { deviceTypes } from '../logs/logTypes'
import { RequiredRow } from './rows'

interface Props {
  type?: number | null
  /** A record of given devices tells of their repair or replacement. */
  ofDevices: boolean
  locked: boolean
  isChecked: boolean
  onChange: (type: number | null) => void
}

/** The type of the work; the types are asked for again with each look at them until they have come. */
export function TypeRow({ type, ofDevices, locked, isChecked, onChange }: Props) {
  const toast = useToast()
  const [{ data }, load] = useLoad(useApi().devOpsLog.getSceneMaintainType, {}, (reason) => toast(reason, LONG))
  const [isChoosing, setIsChoosing] = useState(false)
  const types = entriesOf(data?.data?.dataList).map(({ name, value }) => ({ name, value: Number(value) }))

  const choose = () => {
    if (!data) void load()
    setIsChoosing(true)
  }
  return (
    <>
      <RequiredRow label="任务类型" value={type} isChecked={isChecked}>
        <PickedField
          label="任务类型"
          value={types.find(({ value }) => value === type)?.name}
          placeholder="请选择任务类型"
          locked={locked}
          onPress={choose}
        />
      </RequiredRow>
      <RadioSelectModal
        visible={isChoosing}
        title="任务类型"
        options={ofDevices ? types.filter(({ value }) => deviceTypes.includes(value)) : types}
        value={type}
        onChange={onChange}
        onClose={() => setIsChoosing(false)}
        scrollStyle={styles.types}
      />
    </>
  )
}

const styles = StyleSheet.create({ types: { height: 250 } })
