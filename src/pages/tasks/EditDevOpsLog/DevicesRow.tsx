import { useState } from 'react'
import { LONG, useToast } from '@/components/dialog/useToast'
import type { LoggedDevice } from '@/services/endpoints/tasks.records'
import { PickedField } from '../form/PickedField'
import { DeviceSelectModal } from './DeviceSelectModal'
import { RequiredRow } from './rows'

interface Props {
  stationId?: string | number
  devices?: readonly LoggedDevice[]
  locked: boolean
  isChecked: boolean
  onChange: (devices: readonly LoggedDevice[]) => void
}

/** The devices that the work was about, out of those of the station. */
export function DevicesRow({ stationId, devices, locked, isChecked, onChange }: Props) {
  const toast = useToast()
  const [isChoosing, setIsChoosing] = useState(false)
  const choose = () => {
    if (stationId === undefined) toast('请选择电站', LONG)
    else setIsChoosing(true)
  }
  return (
    <>
      <RequiredRow label="设备" value={devices} isChecked={isChecked}>
        <PickedField
          label="设备"
          value={devices?.map(({ name }) => name).join(';')}
          placeholder="请选择设备"
          locked={locked}
          onPress={choose}
        />
      </RequiredRow>
      {isChoosing && stationId !== undefined && (
        <DeviceSelectModal
          stationId={stationId}
          devices={devices ?? []}
          onConfirm={(chosen) => {
            onChange(chosen)
            setIsChoosing(false)
          }}
          onClose={() => setIsChoosing(false)}
        />
      )}
    </>
  )
}
