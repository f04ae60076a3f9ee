/*
 * Lists the caller's stations as assets, and the first two of them as contracts when the world
 * prompts for contracts.
 */
import { groups } from '@/services/endpoints/groups'
import { serve } from '../../http/routes'
import { dateText, dayOf } from '../../world/clock'

const { assetsFile } = groups['3.0']

serve(assetsFile.index, ({ world, stations }) => ({
  dataList: world.prompts.contracts
    ? stations.slice(0, 2).map(({ id, name }) => ({ stationId: id, stationName: name }))
    : [],
}))

serve(assetsFile.allAssets, ({ stations }) => ({
  dataList: stations.map(({ id, name, address, systems }) => {
    const [first] = systems
    // Other kinds of system add 0, so a station without PV shows a capacity of 0.
    const capacity = systems.reduce((sum, system) => sum + (system.type === 'DistributedPV' ? system.capacity : 0), 0)
    // Sales type and production time come from the first system alone; the time is left out unless
    // that system is in service.
    return {
      stationId: id,
      stationName: name,
      stationForUserType: systems.length > 1 ? 0 : 1,
      powerCapacity: 1000 * capacity,
      address,
      electricitySalesType: first && first.ownUse > 0.95 ? '全部自用' : '自发自用，余电上网',
      productionTime: first?.phase === 'InService' ? dateText(dayOf(first.since)) : undefined,
    }
  }),
  total: stations.length,
}))
