import { allDevicesOf, type DeviceType } from '../../simulator/world/devices'
import type { SampleParams } from '../visits'

const params: SampleParams = ({ world, stations }) => {
  const [first] = stations
  const devices = stations.flatMap(({ systems }) => systems.flatMap(allDevicesOf))
  const some = (wanted: DeviceType) => devices.find(({ type }) => type === wanted)
  const storage = (type: DeviceType) => ({ id: some(type)?.id, type })
  const inverter = some('Inverter')
  const [trouble] = world.condition.troublesOf(stations)
  return {
    Monitor: { stationId: first?.id, systemId: first?.systems[0]?.id },
    DeviceList: { stationId: first?.id },
    deviceListNew: { stationId: first?.id, tab: 'Collector' },
    DeviceDetail: { code: inverter?.code, deviceType: 'inverter', deviceId: inverter?.id },
    EnergyStoreDeviceDetail: storage('EleStoringEquipment'),
    PCSDeviceDetail: storage('Store_PCS'),
    BMSDeviceDetail: storage('Store_BMS'),
    InverterControlPage: { stationId: first?.id, stationName: first?.name },
    FaultDetail: { stationId: trouble?.system.station.id },
    SeriesInfo: { inverterId: inverter?.id, deviceName: inverter?.name, deviceCode: inverter?.code },
  }
}
export default params
