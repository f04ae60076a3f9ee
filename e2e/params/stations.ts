import { devicesOf } from '../../simulator/world/devices'
import type { SampleParams } from '../visits'

const params: SampleParams = ({ workspace, stations: [first] }) => {
  const [system] = first?.systems ?? []
  const [inverter] = system ? devicesOf(system, 0, 1) : []
  return {
    StationDetail: { stationId: first?.id },
    SingleStationInfo:
      workspace === '2.0'
        ? { id: first?.id, detailTitle: '电站信息', showTab: true }
        : { id: system?.id, systemName: system?.name, detailTitle: '拓扑图' },
    series: { thingId: inverter?.id, deviceName: inverter?.name, deviceCode: inverter?.code },
  }
}
export default params
