import type { SampleParams } from '../visits'

const params: SampleParams = ({ stations: [first] }) => ({
  StationDetail: { stationId: first?.id },
})
export default params
