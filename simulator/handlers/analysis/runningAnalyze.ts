import { groups } from '@/services/endpoints/groups'
import { figure, round } from '../../http/figures'
import { answerTo } from '../../http/paging'
import { serve } from '../../http/routes'
import { analysedSystems, type HealthStatus } from '../../world/health'
import { healthOf, systemHealth } from '../devices/pvMonitor'

const { runningAnalyze } = groups['3.0']

serve(runningAnalyze.runHealthyOverview, ({ world, stations }) => {
  const found = stations.map((station) => world.health.ofStation(station))
  const count = (status: HealthStatus) => found.filter((one) => one === status).length
  return {
    inefficientStationCount: count('inefficient'),
    goodStationCount: count('good'),
    excellentStationCount: count('excellent'),
    unAnalysisStationCount: count('unableAnalyze'),
  }
})

serve(
  runningAnalyze.index,
  (call) => {
    const found = answerTo(call.stations.flatMap(analysedSystems), call.page, {
      stationName: ({ station, name }) => [station.name, name],
      healthyStatus: (system) => systemHealth(call.world.health.of(system).status),
    })
    return {
      ...found,
      dataList: found.dataList.map((system) => {
        const { station } = system
        const { hours, performanceRatio, actualE, record } = healthOf(call, station, [system])
        return {
          id: system.id,
          stationId: station.id,
          stationName: station.name,
          systemId: system.id,
          systemName: system.name,
          firstLevelName: station.place.province,
          secondLevelName: station.place.city,
          powerCapacity: 1000 * system.capacity,
          healthyStatus: systemHealth(record.healthyStatus),
          actualE: figure('actualE', actualE ?? 0),
          equivalentHours: { tag: 'equivalentHours', value: hours && round(hours) },
          performanceRatio: { tag: 'performanceRatio', value: performanceRatio },
        }
      }),
    }
  },
  { ignores: ['beginDate', 'endDate'] },
)
