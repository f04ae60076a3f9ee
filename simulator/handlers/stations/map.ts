import { groups } from '@/services/endpoints/groups'
import { round } from '../../http/figures'
import { serve } from '../../http/routes'
import { untilNow } from '../../world/calendar'
import { savingsOf } from '../../world/savings'
import { peakPowerOf } from '../../world/stations'

const { stations } = groups['3.0']

serve(stations.map, (call) => {
  const { clock, condition, energy } = call.world
  const stateOf = condition.runStateOf(call.stations)
  return {
    dataList: call.stations.map((station) => {
      const { id, name, longitude, latitude, systems } = station
      const read = (tag: string) => round(energy.tag(tag, systems, untilNow(clock)))
      const generation = read('eTotalHold')
      return {
        stationId: id,
        stationName: name,
        status: stateOf(station),
        lngLat: [longitude, latitude] as const,
        electricity: 1000 * generation,
        powerCapacity: 1000 * peakPowerOf(systems),
        saveStandardCoal: savingsOf(generation).coal / 1000,
        profit: read('profitTotalPVTenant'),
        outProfit: read('profitGridPVHold'),
        selfProfit: read('profitConsumptionPVHold'),
      }
    }),
  }
})
