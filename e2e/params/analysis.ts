import type { SampleParams } from '../visits'

const params: SampleParams = ({ stations: [first] }) => ({
  RevenueAnalysis: { id: first?.id, stationId: first?.id, selectPoint: 'd' },
})
export default params
