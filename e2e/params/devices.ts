import { allDevicesOf, type DeviceType } from '../../simulator/world/devices'
import type { SampleParams } from '../visits'

const params: SampleParams = ({ stations }) => {
  const [first] = stations
  const devices = stations.flatMap(({ systems }) => systems.flatMap(allDevicesOf))
  const some = (wanted: DeviceType) => devices.find(({ type }) => type === wanted)
  const inverter = some('Inverter')
  return {
    Monitor: { stationId: first?.id, systemId: first?.systems[0]?.id },
    DeviceList: { stationId: first?.id },
    deviceListNew: { stationId: first?.id, tab: 'Collector' },
    DeviceDetail: { code: inverter?.code, deviceType: 'inverter', deviceId: inverter?.id },
  }
}
export default params
