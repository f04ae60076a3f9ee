import { LoadFrame } from '@/components/page/LoadFrame'
import { useLoad } from '@/hooks/useLoad'
import { useApi } from '@/services/useApi'
import { BatteryView } from './battery/BatteryView'
import { DeviceMonitor } from './monitor/DeviceMonitor'
import { batteryValues } from './monitor/liveValues'
import { batteryPlate } from './plates'
import { StorageBasicInfo } from './StorageBasicInfo'
import { StorageDeviceInfo } from './StorageDeviceInfo'
import { StorageDevicePage } from './StorageDevicePage'
import { StorageLiveAlarm } from './StorageLiveAlarm'

/** A battery system (BMS) down to its cells. */
export function BatteryDetail({ id }: { id: string | number }) {
  const { batterySystem } = useApi()
  const [detail, load] = useLoad(batterySystem.info, { id })
  const battery = detail.data?.data
  const frame = { request: detail, onRetry: load }
  return (
    <StorageDevicePage status={battery?.deviceStatus}>
      <LoadFrame {...frame}>
        <StorageDeviceInfo name={battery?.bmsName} device={battery} communicates={false} />
      </LoadFrame>
      <StorageLiveAlarm endpoint={batterySystem.alarms} id={id} />
      <LoadFrame {...frame}>
        <StorageBasicInfo plate={batteryPlate} device={battery} />
      </LoadFrame>
      <LoadFrame {...frame}>
        <DeviceMonitor values={batteryValues} device={battery} />
      </LoadFrame>
      {battery && (
        <LoadFrame {...frame}>
          <BatteryView detailData={battery} />
        </LoadFrame>
      )}
    </StorageDevicePage>
  )
}
