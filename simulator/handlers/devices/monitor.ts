import { groups } from '@/services/endpoints/groups'
import { serve } from '../../http/routes'
import { dayCurves, healthOf, monthCurves, powerCurves, statusCounts, systemsOf } from './pvMonitor'

const { monitor, stationDetail } = groups['2.0']

serve(stationDetail.status, (call) => {
  const systems = systemsOf(call, call.text('stationId'))
  const phases = systems.map(({ phase }) => phase)
  const found = call.station()
  return {
    stationStatus: call.world.condition.runStateOf([found])(found),
    statusOfConstruction: phases.find((phase) => phase === 'InService') ?? phases[0],
    inverterInfo: { statusSummary: statusCounts(call, systems, 'Inverter') },
    dataCollectorInfo: { statusSummary: statusCounts(call, systems, 'TerminalCollector') },
    envMonitorInfo: { statusSummary: statusCounts(call, systems, 'EnvironmentalTester') },
  }
})

serve(monitor.withToday, (call) => {
  const systems = systemsOf(call, call.text('stationId'))
  const { actual, theoretical, ratio } = powerCurves(
    call,
    systems,
    call.text('beginDateTime'),
    call.text('endDateTime'),
  )
  return { realPowerCurves: actual, theoreticalPowerCurves: theoretical, powerPercentCurves: ratio }
})

serve(monitor.gen, (call) => {
  const systems = systemsOf(call, call.text('stationId'))
  const { actual, theoretical } = dayCurves(call, systems, call.text('beginDate'), call.text('endDate'))
  return { realDayECurves: actual, theoreticalDayECurves: theoretical }
})

serve(stationDetail.progresses, (call) => {
  const { actual, theoretical, guaranteed } = monthCurves(call, systemsOf(call, call.text('stationId')))
  return {
    dataList: actual.map(({ dateTime, value }, month) => {
      const possible = theoretical[month]?.value
      return {
        month: dateTime.slice(0, 7),
        actualE: value,
        guaranteeE: guaranteed?.[month]?.value,
        theoreticalE: possible,
        systemEfficiency: possible ? value / possible : null,
        unsupportedTags: guaranteed ? [] : ['guaranteeE'],
      }
    }),
  }
})

serve(monitor.thirtydaysrunhealthy, (call) => {
  const { hours, record, ...figures } = healthOf(call, call.station(), systemsOf(call, call.text('stationId')))
  return { ...record, ...figures, equivalentHours: hours }
})
