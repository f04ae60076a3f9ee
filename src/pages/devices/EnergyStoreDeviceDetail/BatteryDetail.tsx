import { LoadFrame } from '@/components/page/LoadFrame'
import { useLoad } from '@/hooks/useLoad'
import { useApi } from '@/services/useApi'
import { BatteryView } from './battery/BatteryView'
import { DeviceMonitor } from './monitor/DeviceMonitor'
import { batteryValues } from './monitor/liveValues'
import { batteryPlate } from './plates'
import { StorageDevicePage } from './StorageDevicePage'

/** A battery system (BMS) down to its cells. */
export function BatteryDetail({ id }: { id: string | number }) {
  const { batterySystem } = useApi()
  const [detail, load] = useLoad(batterySystem.info, { id })
  const battery = detail.data?.data
  const frame = { request: detail, onRetry: load }
  return (
    <StorageDevicePage
      {...frame}
      id={id}
      name={battery?.bmsName}
      communicates={false}
      alarms={batterySystem.alarms}
      plate={batteryPlate}
    >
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
