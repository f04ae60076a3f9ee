import type { SampleParams } from '../visits'

const params: SampleParams = ({ stations }) => {
  const [first] = stations
  return {
    AssetContract: { data: stations.slice(0, 3).map(({ id, name }) => ({ stationId: id, stationName: name })) },
    MonthBill: { stationId: first?.id },
    StationLedger: { stationId: first?.id },
  }
}
export default params
