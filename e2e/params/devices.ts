import type { SampleParams } from '../visits'

const params: SampleParams = ({ stations: [first] }) => ({
  Monitor: { stationId: first?.id, systemId: first?.systems[0]?.id },
  DeviceList: { stationId: first?.id },
  deviceListNew: { stationId: first?.id, tab: 'Collector' },
})
export default params
