import type { SampleParams } from '../visits'

const params: SampleParams = ({ stations: [first] }) => ({
  MonthBill: { stationId: first?.id },
  StationLedger: { stationId: first?.id },
})
export default params
