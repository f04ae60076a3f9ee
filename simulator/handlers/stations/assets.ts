import type { ConstructionStatistics } from '@/services/endpoints/assets.records'
import { groups } from '@/services/endpoints/groups'
import type { Call } from '../../http/call'
import { round } from '../../http/figures'
import { matching, pageOf, sorted } from '../../http/paging'
import { serve } from '../../http/routes'
import { type Phase, peakPowerOf, type Station } from '../../world/stations'
import { percent } from '../../world/tags'
import { todayOf } from '../overview/asset'
import { serviceColumns, servicesOf } from './stationHome'

const { assets } = groups['2.0']

export const phaseOf = ({ systems }: Station): Phase => systems[0]?.phase ?? 'InConstruction'

/** What the conditions of the asset lists call each phase. */
export const phaseWords: Record<Phase, string> = {
  InService: 'running',
  Adjusting: 'adjusting',
  InConstruction: 'construction',
}

serve(assets.buildSta, ({ stations }): ConstructionStatistics => {
  const figuresOf = (some: readonly Station[]) => ({
    count: some.length,
    powerCapacity: 1000 * some.reduce((sum, { systems }) => sum + peakPowerOf(systems), 0),
  })
  const of = (phase: Phase) => {
    const figures = figuresOf(stations.filter((station) => phaseOf(station) === phase))
    return { ...figures, countPercent: round(percent(figures.count, stations.length)) }
  }
  return {
    running: of('InService'),
    constructing: of('InConstruction'),
    debugging: of('Adjusting'),
    total: figuresOf(stations),
  }
})

/** The gravest first, where the list is ordered by it. */
const gravity = ['normal', 'offline', 'abnormal']

serve(assets.indexRun, (call) => {
  const { world, stations, page } = call
  const stateOf = world.condition.runStateOf(stations)
  const found = matching(stations, page, {
    statusOfConstruction: (station) => phaseWords[phaseOf(station)],
    ...serviceColumns,
  })
  const { dataList, ...rest } = pageOf(
    sorted(found, page, { status: (station) => gravity.indexOf(stateOf(station) ?? '') }),
    page,
  )
  return {
    ...rest,
    dataList: dataList.map((station) => ({
      alias: station.name,
      status: stateOf(station),
      ...figuresOf(call, station),
    })),
  }
})

serve(assets.searchStation, (call) => {
  const { world, stations, page } = call
  const { dataList, ...rest } = pageOf(matching(stations, page, { alias: ({ name }) => name }), page)
  const stateOf = world.condition.runStateOf(dataList)
  return {
    ...rest,
    dataList: dataList.map((station) => {
      const { provinceName, cityName, ...figures } = figuresOf(call, station)
      return {
        stationAliasName: station.name,
        stationName: station.name,
        businessStatus: stateOf(station),
        statusOfConstruction: phaseOf(station),
        province: provinceName,
        city: cityName,
        ...figures,
      }
    }),
  }
})

const figuresOf = (call: Call, station: Station) => ({
  stationId: station.id,
  ...todayOf(call, station),
  ...servicesOf(station),
  powerCapacity: 1000 * peakPowerOf(station.systems),
})
