/*
 * Rates how well the PV of the caller's stations performs: as a list, a ranking, a weekly trend, a
 * count by class and the losses behind it. Stations with no system that can be analysed are left
 * out of the lists and sums, and capacity and energy count the analysed systems alone. The class
 * of a station comes from the world's health and its performance ratio from the same reading that
 * the device pages use, so the pages agree.
 */
import type { RankedStation } from '@/services/endpoints/efficiency.records'
import { groups } from '@/services/endpoints/groups'
import { failure } from '../../http/answers'
import type { Call } from '../../http/call'
import { round } from '../../http/figures'
import { answerTo, pageOf } from '../../http/paging'
import { serve } from '../../http/routes'
import type { Span } from '../../world/calendar'
import { DAY, type Day, dateText, dayOf, type Moment, startOf } from '../../world/clock'
import { analysedSystems } from '../../world/health'
import { lossesOf } from '../../world/losses'
import type { Station } from '../../world/stations'
import { healthOf, monitorStatus } from '../devices/pvMonitor'

const { efficiency } = groups['3.0']

/**
 * The list accepts these dates but does not follow them; its figures come from the health reading.
 */
const WINDOW = ['beginDate', 'endDate']

const analysed = ({ stations }: Call) => stations.filter((station) => analysedSystems(station).length > 0)

/**
 * Sums the analysed systems, not the whole station, so the capacity fits the energy shown beside
 * it. Capacities of 0.2 and 0.3 give 500.
 */
const capacityOf = (stations: readonly Station[]) =>
  1000 * stations.flatMap(analysedSystems).reduce((sum, { capacity }) => sum + capacity, 0)

const healthAt = (call: Call, station: Station) => healthOf(call, station, analysedSystems(station))

serve(efficiency.status, ({ station }) => ({ status: monitorStatus(station()) }))

serve(
  efficiency.list,
  (call) => {
    // Status and ratio are worked out per station because they are not fields of it. A missing
    // ratio counts as 0 here, while the row itself keeps it missing.
    const found = answerTo(analysed(call), call.page, {
      stationName: ({ name }) => name,
      status: (station) => call.world.health.ofStation(station),
      performanceRatio: (station) => healthAt(call, station).performanceRatio ?? 0,
    })
    // The figures are read anew for the stations of this page, after the paging.
    return {
      ...found,
      dataList: found.dataList.map((station) => {
        const { actualE, performanceRatio, record } = healthAt(call, station)
        return {
          id: station.id,
          stationId: station.id,
          stationName: station.name,
          firstLevelName: station.place.province,
          secondLevelName: station.place.city,
          powerCapacity: capacityOf([station]),
          status: record.healthyStatus,
          actualE,
          performanceRatio,
        }
      }),
    }
  },
  { ignores: WINDOW },
)

serve(
  efficiency.energyLoss,
  (call) => {
    // The span is that of the health reading, whatever dates were asked for, so the losses belong
    // to the same time as the ratio.
    const { dust, strings } = lossesOf(call.world, analysedSystems(call.station()), call.world.health.span)
    return {
      dataList: [
        { type: 'dustLoss' as const, lossValue: round(dust) },
        { type: 'stringFallingApartLoss' as const, lossValue: round(strings) },
      ],
    }
  },
  { ignores: ['beginDateTime', 'endDateTime'] },
)

/** Those that need attention begin with the worst, the excellent ones with the best. */
const orders = { inefficient: 1, excellent: -1 }

serve(efficiency.ranking, (call) => {
  const type = call.text('type')
  // Other types must stop here: the orders below know these two, and the check also narrows the
  // text to their keys.
  if (type !== 'inefficient' && type !== 'excellent') throw failure('A0400', `未知类型：${type}`)
  // The sign turns the order round: inefficient stations run 0.6, 0.7 and excellent ones 0.95,
  // 0.9. A missing ratio counts as 0, which puts it first among the inefficient and last among the
  // excellent. Ranks are given before the paging, so with ten to a page the second page begins at
  // 11.
  const ranked = analysed(call)
    .filter((station) => call.world.health.ofStation(station) === type)
    .map((station) => ({ station, ...healthAt(call, station) }))
    .sort((one, other) => orders[type] * ((one.performanceRatio ?? 0) - (other.performanceRatio ?? 0)))
    .map(
      ({ station, performanceRatio, actualE }, index): RankedStation => ({
        id: station.id,
        stationName: station.name,
        ranking: index + 1,
        averagePR: performanceRatio,
        actualE,
        efficiencyInfo: { type },
      }),
    )
  return pageOf(ranked, call.page)
})

const WEEKS = 8

/** The last weeks that are over, from Monday to Sunday. */
function lastWeeks(today: Day): Span[] {
  // The remainder is the number of days since Monday. Day 4 is a Monday, as (4 + 3) % 7 is 0; day
  // 10, the Sunday after it, gives 6 and leads back to 4.
  const monday = today - ((today + 3) % 7)
  return Array.from({ length: WEEKS }, (_, week) => {
    // The oldest week comes first: week 0 begins 56 days before this Monday, week 7 begins 7 days
    // before it. The present week is therefore left out.
    const first = monday - 7 * (WEEKS - week)
    return { from: startOf(first), to: startOf(first + 7) }
  })
}

/**
 * Cuts the year off and leaves one hyphen to replace: 2024-03-05 becomes 03/05.
 */
const dayText = (moment: Moment) => dateText(dayOf(moment)).slice(5).replace('-', '/')

serve(efficiency.trend, (call) => {
  const systems = analysed(call).flatMap(analysedSystems)
  return {
    dataList: lastWeeks(call.world.clock.today()).map((week) => {
      // Both meters are read for the same systems and week, so their quotient is the ratio of the
      // whole group and not a mean of station ratios. If nothing was possible the ratio is null,
      // which avoids a division by zero.
      const given = call.world.energy.read('generation', systems, week)
      const possible = call.world.energy.read('theoretical', systems, week)
      // The end of a week is the start of the next Monday; one day less gives the Sunday for the
      // label.
      return {
        weekDates: `${dayText(week.from)}-${dayText(week.to - DAY)}`,
        e: round(given),
        pr: possible > 0 ? round(given / possible, 4) : null,
      }
    }),
  }
})

serve(efficiency.overview, (call) => {
  const stations = analysed(call)
  const classOf = (status: string) => {
    // Count and capacity come from the same selection, so they describe the same stations.
    const found = stations.filter((station) => call.world.health.ofStation(station) === status)
    return { count: found.length, capacity: capacityOf(found) }
  }
  return {
    totalCount: stations.length,
    totalCapacity: capacityOf(stations),
    inefficientStationEfficiencyInfo: classOf('inefficient'),
    goodStationEfficiencyInfo: classOf('good'),
    excellentStationEfficiencyInfo: classOf('excellent'),
    unableAnalyzeStationEfficiencyInfo: classOf('unableAnalyze'),
  }
})
