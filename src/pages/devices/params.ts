import type { DeviceDetailParams } from './DeviceDetail/DeviceDetail'
import type { DeviceListParams } from './DeviceList/DeviceList'
import type { StorageDeviceParams } from './EnergyStoreDeviceDetail/EnergyStoreDeviceDetail'
import type { FaultDetailParams } from './FaultDetail/FaultDetail'
import type { InverterControlParams } from './InverterControlPage/InverterControlPage'
import type { MonitorParams } from './Monitor/Monitor'
import type { SeriesInfoParams } from './SeriesInfo/SeriesInfo'

declare global {
  namespace ReactNavigation {
    /** What the screens take. */
    interface RootParamList {
      Monitor: MonitorParams
      DeviceList: DeviceListParams
      deviceListNew: DeviceListParams
      DeviceDetail: DeviceDetailParams
      EnergyStoreDeviceDetail: StorageDeviceParams
      PCSDeviceDetail: StorageDeviceParams
      BMSDeviceDetail: StorageDeviceParams
      FaultDetail: FaultDetailParams
      InverterControlPage: InverterControlParams
      SeriesInfo: SeriesInfoParams
    }
  }
}
