import { useLoad } from '@/hooks/useLoad'
import { useApi } from '@/services/useApi'
import { strategyNames } from '@/utils/codes/device'
import { DEVICE_STATISTIC_STATUS_CODE_ENUM } from '@/utils/codes/status'
import { StorageSubsystemMonitor } from './monitor/StorageSubsystemMonitor'
import { cabinetPlate } from './plates'
import { StorageDeviceCharts } from './StorageDeviceCharts'
import { StorageDevicePage } from './StorageDevicePage'

const { WORKING } = DEVICE_STATISTIC_STATUS_CODE_ENUM

/** A cabinet with all that stands in it. */
export function CabinetDetail({ id }: { id: string | number }) {
  const { deviceStorage } = useApi()
  const [detail, load] = useLoad(deviceStorage.basicInfo, { id })
  const cabinet = detail.data?.data
  return (
    <StorageDevicePage
      request={detail}
      onRetry={load}
      id={id}
      name={cabinet?.name}
      strategy={strategyNames(cabinet?.workMode)}
      alarms={deviceStorage.alarms}
      plate={cabinetPlate}
    >
      <StorageSubsystemMonitor id={id} isWorking={Number(cabinet?.deviceStatus?.statisticStatus) === WORKING} />
      <StorageDeviceCharts endpoints={deviceStorage} id={id} />
    </StorageDevicePage>
  )
}
