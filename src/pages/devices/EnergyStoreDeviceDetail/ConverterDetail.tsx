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
  return (
    <StorageDevicePage status={converter?.deviceStatus}>
      <LoadFrame request={detail} onRetry={load}>
        <StorageDeviceInfo name={converter?.name} device={converter} />
      </LoadFrame>
      <StorageLiveAlarm endpoint={pcs.alarms} id={id} />
      <LoadFrame request={detail} onRetry={load}>
        <StorageBasicInfo plate={converterPlate} device={converter} />
        <DeviceMonitor values={converterValues} device={converter} />
      </LoadFrame>
      <StorageDeviceCurveCard endpoint={pcs.curve} id={id} />
      <StorageEnergyBarsCard endpoint={pcs.electricityData} id={id} />
    </StorageDevicePage>
  )
}
