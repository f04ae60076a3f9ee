import { LoadFrame } from '@/components/page/LoadFrame'
import { useLoad } from '@/hooks/useLoad'
import { useApi } from '@/services/useApi'
import { DeviceMonitor } from './monitor/DeviceMonitor'
import { converterValues } from './monitor/liveValues'
import { converterPlate } from './plates'
import { StorageDeviceCharts } from './StorageDeviceCharts'
import { StorageDevicePage } from './StorageDevicePage'

/** The converter (PCS) between a battery and the grid. */
export function ConverterDetail({ id }: { id: string | number }) {
  const { pcs } = useApi()
  const [detail, load] = useLoad(pcs.details, { id })
  const converter = detail.data?.data
  const frame = { request: detail, onRetry: load }
  return (
    <StorageDevicePage {...frame} id={id} name={converter?.name} alarms={pcs.alarms} plate={converterPlate}>
      <LoadFrame {...frame}>
        <DeviceMonitor values={converterValues} device={converter} />
      </LoadFrame>
      <StorageDeviceCharts endpoints={pcs} id={id} />
    </StorageDevicePage>
  )
}
