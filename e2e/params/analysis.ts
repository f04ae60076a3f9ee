import { gatesOf, isRegulated } from '../../simulator/world/gates'
import type { SampleParams } from '../visits'

const params: SampleParams = ({ stations }) => {
  const [first] = stations
  const improved = stations.find((station) => isRegulated(station) && gatesOf(station).length > 1) ?? first
  return {
    RevenueAnalysis: { id: first?.id, stationId: first?.id, selectPoint: 'd' },
    DemandQueryMonthlyOverview: { stationId: first?.id, stationName: first?.name, connectionDate: '2022-05-08' },
    DustAnalysis: { id: first?.id, name: first?.name },
    StationChartOrientation: { stationId: first?.id },
    InefficientPowerGenerationDetail: {
      stationId: first?.id,
      stationName: first?.name,
      systemId: first?.systems.find(({ type }) => type === 'DistributedPV')?.id,
    },
    PowerMonitoringDetail: {
      stationId: improved?.id,
      nodeId: improved && gatesOf(improved)[1]?.id,
      powerFactorData: { pfEvaluation: 0.9 },
    },
  }
}
export default params
