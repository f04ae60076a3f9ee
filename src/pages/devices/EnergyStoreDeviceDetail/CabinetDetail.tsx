import { LoadFrame } from '@/components/page/LoadFrame'
import { useLoad } from '@/hooks/useLoad'
import { useApi } from '@/services/useApi'
import { strategyNames } from '@/utils/codes/device'
import { DEVICE_STATISTIC_STATUS_CODE_ENUM } from '@/utils/codes/status'
import { StorageSubsystemMonitor } from './monitor/StorageSubsystemMonitor'
import { cabinetPlate } from './plates'
import { StorageBasicInfo } from './StorageBasicInfo'
import { StorageDeviceCurveCard } from './StorageDeviceCurveCard'
import { StorageDeviceInfo } from './StorageDeviceInfo'
import { StorageDevicePage } from './StorageDevicePage'
import { StorageEnergyBarsCard } from './StorageEnergyBarsCard'
import { StorageLiveAlarm } from './StorageLiveAlarm'

const { WORKING } = DEVICE_STATISTIC_STATUS_CODE_ENUM

/** A cabinet with all that stands in it. */
export function CabinetDetail({ id }: { id: string | number }) {
  const { deviceStorage } = useApi()
  const [detail, load] = useLoad(deviceStorage.basicInfo, { id })
  const cabinet = detail.data?.data
  const frame = { request: detail, onRetry: load }
  return (
    <StorageDevicePage status={cabinet?.deviceStatus}>
      <LoadFrame {...frame}>
        <StorageDeviceInfo name={cabinet?.name} device={cabinet} strategy={strategyNames(cabinet?.workMode)} />
      </LoadFrame>
      <StorageLiveAlarm endpoint={deviceStorage.alarms} id={id} />
      <LoadFrame {...frame}>
        <StorageBasicInfo plate={cabinetPlate} device={cabinet} />
      </LoadFrame>
      <StorageSubsystemMonitor id={id} isWorking={Number(cabinet?.deviceStatus?.statisticStatus) === WORKING} />
      <StorageDeviceCurveCard endpoint={deviceStorage.curve} id={id} />
      <StorageEnergyBarsCard endpoint={deviceStorage.electricityData} id={id} />
    </StorageDevicePage>
  )
}
