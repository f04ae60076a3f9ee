import { groups } from '@/services/endpoints/groups'
import type { FaultStationInfo, PerformanceRankEntry } from '@/services/endpoints/home.records'
import type { PerformanceRanking } from '@/services/endpoints/ranking.records'
import type { Call } from '../../http/call'
import { round } from '../../http/figures'
import { pageOf, sorted } from '../../http/paging'
import { serve } from '../../http/routes'
import { guaranteedSystems } from '../../world/assessment'
import { monthOfYesterday, spanAround } from '../../world/calendar'
import { dateText, dayOf, momentAt } from '../../world/clock'
import { deviceCount } from '../../world/devices'
import type { Trouble } from '../../world/incidents'
import { dailyHours, profitPerKWh, rank } from '../../world/rankings'
import { pvOf } from '../../world/stations'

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
  const { generated, guaranteed } = world.assessment.progress(stations.flatMap(guaranteedSystems))
  const total = dayOf(world.assessment.month.to) - dayOf(world.assessment.month.from)
  const over = world.clock.today() - dayOf(world.assessment.month.from)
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

const rankedColumns = {
  weightedEPrice: (entry: PerformanceRankEntry) => entry.weightedEPrice,
  dailyEquivalentHours: (entry: PerformanceRankEntry) => entry.dailyEquivalentHours,
}

/** Ranks stations with PV by a figure of a month, unless told otherwise the month of yesterday. */
function rankStations(call: Call, ranksBy: typeof profitPerKWh): PerformanceRanking {
  const { world, stations, page, text } = call
  const month = text('date')
    ? spanAround(dayOf(momentAt(`${text('date')} 00:00:00`)), 'month')
    : monthOfYesterday(world.clock)
  const figures = (figure: typeof profitPerKWh) =>
    rank(world, stations, ({ systems }) => pvOf(systems), figure, month).map(
      ({ subject, place, value }) => [subject, { place, value }] as const,
    )
  const [prices, hours] = [new Map(figures(profitPerKWh)), new Map(figures(dailyHours))]
  const entries = [...(ranksBy === profitPerKWh ? prices : hours)].map(([station, { place }]) => ({
    rankNo: place,
    stationId: station.id,
    stationName: station.name,
    weightedEPrice: prices.get(station)?.value,
    dailyEquivalentHours: hours.get(station)?.value,
  }))
  return { ...pageOf(sorted(entries, page, rankedColumns), page), date: dateText(dayOf(month.from)) }
}

serve(scoreRank.profits, (call) => rankStations(call, profitPerKWh))
serve(scoreRank.index, (call) => rankStations(call, dailyHours))
