import type { SampleParams } from '../visits'

const params: SampleParams = ({ stations: [first] }) => ({
  RevenueAnalysis: { id: first?.id, stationId: first?.id, selectPoint: 'd' },
  DustAnalysis: { id: first?.id, name: first?.name },
})
export default params
