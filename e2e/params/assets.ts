import type { SampleParams } from '../visits'

const params: SampleParams = ({ workspace, stations }) => {
  const [first] = stations
  const [system] = first?.systems ?? []
  return {
    AssetContract: { data: stations.slice(0, 3).map(({ id, name }) => ({ stationId: id, stationName: name })) },
    AssetDetail: { id: first?.id, name: first?.name },
    MonthBill: { stationId: first?.id },
    StationLedger: { stationId: first?.id },
    Electrovalence:
      workspace === '2.0'
        ? { stationId: first?.id }
        : { systemId: system?.id, systemType: system?.type, productionTime: system?.since },
  }
}
export default params
