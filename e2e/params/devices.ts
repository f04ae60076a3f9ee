import type { SampleParams } from '../visits'

const params: SampleParams = ({ stations: [first] }) => ({
  Monitor: { stationId: first?.id, systemId: first?.systems[0]?.id },
})
export default params
