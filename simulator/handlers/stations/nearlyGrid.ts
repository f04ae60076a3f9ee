import { groups } from '@/services/endpoints/groups'
import type { NearlyGridStation } from '@/services/endpoints/stations.records'
import type { Call } from '../../http/call'
import { round } from '../../http/figures'
import { elsewhere, matching, pageOf, valueFor } from '../../http/paging'
import { serve } from '../../http/routes'
import { untilYesterday } from '../../world/calendar'
import { type Clock, DAY, timeText } from '../../world/clock'
import { connectedLately, peakPowerOf, type Station } from '../../world/stations'

const { nearlyGrid } = groups['3.0']

const isAdjusting = ({ systems }: Station) => systems.some(({ phase }) => phase === 'Adjusting')

/** W of its PV systems, those among them that are still tried out. */
const capacityOf = ({ systems }: Station) => 1000 * peakPowerOf(systems)

/** When its newest system was connected. */
const connectionOf = ({ systems }: Station, clock: Clock) =>
  Math.max(...systems.map(({ connected }) => connected).filter((moment) => moment < clock.now()))

serve(nearlyGrid.summary, ({ stations, world, number, params }) => {
  const { isAdjustingFlag } = params
  const found = connectedLately(stations, world.clock, number('recentMonth')).filter(
    (station) => isAdjustingFlag === undefined || String(isAdjusting(station)) === String(isAdjustingFlag),
  )
  return {
    nearlyGridStationCount: found.length,
    totalPowerCapacity: found.reduce((sum, station) => sum + capacityOf(station), 0),
  }
})

serve(nearlyGrid.index, (call) => {
  const { stations, world, page } = call
  const recent = connectedLately(stations, world.clock, Number(valueFor(page, 'recentMonth')))
  const found = matching(recent, page, { recentMonth: elsewhere, isAdjusting }).toSorted(
    (one, other) => connectionOf(other, world.clock) - connectionOf(one, world.clock),
  )
  const { dataList, ...rest } = pageOf(found, page)
  return { ...rest, dataList: dataList.map((station) => rowOf(station, call)) }
})

function rowOf(station: Station, { world: { clock, energy } }: Call): NearlyGridStation {
  const { id, name, place, systems } = station
  const row = {
    stationId: id,
    stationName: name,
    location: {
      firstLevelName: place.province,
      secondLevelName: place.city,
      powerCapacity: capacityOf(station) || undefined,
    },
    productTime: timeText(connectionOf(station, clock)),
    isAdjusting: isAdjusting(station),
  }
  const ever = untilYesterday(clock)
  const read = (tag: string) => energy.tag(tag, systems, ever)
  const generation = read('eTotalHold')
  if (row.isAdjusting || generation === 0) return row
  const days = (ever.to - Math.min(...systems.map(({ since }) => since))) / DAY
  return {
    ...row,
    weightedEPrice: round(read('profitTotalPVTenant') / generation, 6),
    dailyEquivalentHours: round((1000 * generation) / capacityOf(station) / days),
    selfUseRate: round(read('selfUseRate')),
  }
}
