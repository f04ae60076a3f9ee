import { useParams } from '@/hooks/useParams'
import { DEVICE_CODE_ENUM } from '@/utils/codes/device'
import { BatteryDetail } from './BatteryDetail'
import { CabinetDetail } from './CabinetDetail'
import { ConverterDetail } from './ConverterDetail'

export interface StorageDeviceParams {
  id: string | number
  /** One of the storage devices in `DEVICE_CODE_ENUM`. */
  type?: string
}

/** A storage cabinet, or the converter or the battery system in one. */
export default function EnergyStoreDeviceDetail() {
  const { id, type } = useParams<'EnergyStoreDeviceDetail'>()
  if (type === DEVICE_CODE_ENUM.StorePCS) return <ConverterDetail id={id} />
  if (type === DEVICE_CODE_ENUM.StoreBMS) return <BatteryDetail id={id} />
  return <CabinetDetail id={id} />
}
