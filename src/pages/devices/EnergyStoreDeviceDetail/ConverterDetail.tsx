import { LoadFrame } from '@/components/page/LoadFrame'
import { useLoad } from '@/hooks/useLoad'
import { useApi } from '@/services/useApi'
import { DeviceMonitor } from './monitor/DeviceMonitor'
import { converterValues } from './monitor/liveValues'
import { converterPlate } from './plates'
import { StorageBasicInfo } from './StorageBasicInfo'
import { StorageDeviceCurveCard } from './StorageDeviceCurveCard'
import { StorageDeviceInfo } from './StorageDeviceInfo'
import { StorageDevicePage } from './StorageDevicePage'
import { StorageEnergyBarsCard } from './StorageEnergyBarsCard'
import { StorageLiveAlarm } from './StorageLiveAlarm'

/** The converter (PCS) between a battery and the grid. */
export function ConverterDetail({ id }: { id: string | number }) {
  const { pcs } = useApi()
  const [detail, load] = useLoad(pcs.details, { id })
  const converter = detail.data?.data
  const frame = { request: detail, onRetry: load }
  return (
    <StorageDevicePage status={converter?.deviceStatus}>
      <LoadFrame {...frame}>
        <StorageDeviceInfo name={converter?.name} device={converter} />
      </LoadFrame>
      <StorageLiveAlarm endpoint={pcs.alarms} id={id} />
      <LoadFrame {...frame}>
        <StorageBasicInfo plate={converterPlate} device={converter} />
      </LoadFrame>
      <LoadFrame {...frame}>
        <DeviceMonitor values={converterValues} device={converter} />
      </LoadFrame>
      <StorageDeviceCurveCard endpoint={pcs.curve} id={id} />
      <StorageEnergyBarsCard endpoint={pcs.electricityData} id={id} />
    </StorageDevicePage>
  )
}
