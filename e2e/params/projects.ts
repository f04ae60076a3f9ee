import type { SampleParams } from '../visits'

const params: SampleParams = ({ world, stations }) => {
  const station = stations.find(({ systems }) => systems[0]?.phase === 'InConstruction') ?? stations[0]
  const [document] = station ? (world.projects.mattersOf(station)[0]?.subMatters ?? []) : []
  const project = { stationId: station?.id, period: station && world.projects.periodOf(station).key }
  return {
    projectAgent: project,
    ProjProgress: project,
    ContractEdit: { id: world.contracts.of(stations)[0]?.id },
    TenantCreate: { title: 'EPC', triggerComponent: 'company' },
    ProjectSchedule: { stationId: station?.id },
    fileUpLoad: { ...document, stationId: station?.id, isEdit: false },
  }
}
export default params
