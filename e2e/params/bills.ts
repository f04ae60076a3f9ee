import type { SampleParams } from '../visits'

const params: SampleParams = ({ world, stations }) => {
  const last = world.bills.of(stations, 1).filter(({ system }) => system.type === 'DistributedPV')
  return { AccountBillDetail: { id: last[0]?.id } }
}
export default params
