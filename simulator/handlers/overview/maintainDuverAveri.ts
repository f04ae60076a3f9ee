import { groups } from '@/services/endpoints/groups'
import type { FaultStationInfo, PerformanceRankEntry } from '@/services/endpoints/home.records'
import type { PageResult } from '@/services/endpoints/paging'
import type { Call } from '../../http/call'
import { round } from '../../http/figures'
import { pageOf } from '../../http/paging'
import { serve } from '../../http/routes'
import { type Span, spanAgo } from '../../world/calendar'
import { DAY } from '../../world/clock'
import { deviceCount } from '../../world/devices'
import type { Trouble } from '../../world/incidents'
import { capacityOf, type Station } from '../../world/stations'

const { maintainDuverAveri, scoreRank } = groups['2.0']

serve(maintainDuverAveri.appHomePage, ({ world, account }) => world.homePages.get(account.id))

serve(maintainDuverAveri.setAppHomePage, ({ world, account, text }) => {
  world.homePages.set(account.id, text('homePage'))
})

serve(maintainDuverAveri.stationSummary, ({ world, stations }) => {
  const incidents = world.condition.troublesOf(stations)
  const states = stations.map(world.condition.runStateOf(stations)).filter((state) => state !== undefined)
  const normal = states.filter((state) => state === 'normal').length
  const of = (trouble: Trouble): FaultStationInfo[] => {
    const concerned = incidents.filter((incident) => incident.trouble === trouble)
    return [...new Set(concerned.map(({ system }) => system.station))].map((station) => {
      const own = concerned.filter(({ system }) => system.station === station)
      return {
        stationId: station.id,
        stationName: station.name,
        faultContinueSeconds: Math.round((world.clock.now() - Math.min(...own.map(({ start }) => start))) / 1000),
        faultDevicesCount: own.reduce((sum, { devices }) => sum + devices.length, 0),
        allDevicesCount: station.systems.reduce((sum, system) => sum + deviceCount(system), 0),
      }
    })
  }
  return {
    baseStationSummary: {
      abnormalStationCount: states.length - normal,
      normalStationCount: normal,
      totalStationCount: states.length,
    },
    safetyHazardStationInfoList: of('hazard'),
    powerFaultStationInfoList: of('fault'),
    commFailureStationInfoList: of('offline'),
    lowEfficiencyStationInfoList: of('inefficient'),
  }
})

serve(maintainDuverAveri.powerGenerationAssessment, ({ world, stations }) => {
  const { generated, guaranteed } = world.assessment.progress(stations)
  const { total, over } = world.assessment.days
  return {
    behindStationCount: world.assessment.behind(stations).length,
    elapsedDays: over,
    totalDays: total,
    actualE: round(generated),
    guaranteeE: round(guaranteed),
    timeProgress: over / total,
    electricityProgress: guaranteed && generated / guaranteed,
  }
})

serve(maintainDuverAveri.monthMaintainLog, ({ world, stations }) => ({
  totalCount: world.tasks.of(stations, spanAgo(world.clock, 'month').from).length,
}))

/** Ranks stations with PV by a figure of this month, the best first. */
function rank(
  { world, stations, page }: Call,
  field: 'weightedEPrice' | 'dailyEquivalentHours',
  figureOf: (station: Station, span: Span) => number,
): PageResult<PerformanceRankEntry> {
  const month = spanAgo(world.clock, 'month')
  const ranked = stations
    .filter(({ systems }) => systems.some(({ type, since }) => type === 'DistributedPV' && since < month.from))
    .map((station) => ({ station, value: figureOf(station, month) }))
    .sort((one, other) => other.value - one.value)
    .map(({ station, value }, index) => ({
      rankNo: index + 1,
      stationId: station.id,
      stationName: station.name,
      [field]: round(value),
    }))
  return pageOf(ranked, page)
}

const byProfit = (call: Call) =>
  rank(call, 'weightedEPrice', ({ systems }, month) => {
    const read = (tag: string) => call.world.energy.tag(tag, systems, month)
    return read('profitTotalPVTenant') / Math.max(1, read('eTotalHold'))
  })

const byGeneration = (call: Call) =>
  rank(call, 'dailyEquivalentHours', ({ systems }, month) => {
    const generated = call.world.energy.read('generation', systems, month)
    return generated / capacityOf(systems, 'DistributedPV') / ((month.to - month.from) / DAY)
  })

serve(scoreRank.profits, byProfit)
serve(scoreRank.index, byGeneration)
