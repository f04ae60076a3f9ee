import { groups } from '@/services/endpoints/groups'
import type { StationHealth } from '@/utils/codes/health'
import { failure } from '../../http/answers'
import type { Call } from '../../http/call'
import { figure, round } from '../../http/figures'
import { serve } from '../../http/routes'
import { guaranteedSystems } from '../../world/assessment'
import { lastSpans, type Span, spanAgo } from '../../world/calendar'
import { DAY, dateOf, HOUR, MINUTE, momentAt, timeText } from '../../world/clock'
import type { DeviceType } from '../../world/devices'
import type { Meter } from '../../world/energy'
import { analysedSystems, type HealthStatus } from '../../world/health'
import { lossesOf } from '../../world/losses'
import { pvOf, type Station, type System, siteAt } from '../../world/stations'

const { pvMonitor, storageMonitor } = groups['3.0']

function siteOf({ stations }: Call, id: string): System {
  const site = siteAt(stations, id)
  if (!site) throw failure('A0404', '电站不存在')
  return site
}

/** What an id stands for: one system, or the PV systems of a station. */
export function systemsOf(call: Call, id: string): System[] {
  const site = siteOf(call, id)
  return site.id === id ? [site] : pvOf(site.station.systems)
}

const capacityOf = (systems: readonly System[]) => systems.reduce((sum, { capacity }) => sum + capacity, 0)

/** W on average over the five minutes before a moment. */
const powerAt = ({ world }: Call, meter: Meter, systems: readonly System[], moment: number) =>
  (1000 * HOUR * world.energy.read(meter, systems, { from: moment - 5 * MINUTE, to: moment })) / (5 * MINUTE)

/** Devices of one type by status. */
export function statusCounts({ world }: Call, systems: readonly System[], type: DeviceType) {
  const statusOf = world.condition.deviceStatus()
  const counts = new Map<number, number>()
  for (const device of world.condition.devicesOf(systems, [type])) {
    const { statisticStatus } = statusOf(device)
    counts.set(statisticStatus, (counts.get(statisticStatus) ?? 0) + 1)
  }
  return [...counts].map(([status, count]) => ({ status, count }))
}

/** Power of a part of a day, every five minutes. */
export function powerCurves(call: Call, systems: readonly System[], begin: string, end: string) {
  const from = momentAt(begin)
  const to = Math.min(momentAt(end), call.world.clock.now())
  const moments = Array.from({ length: Math.floor((to - from) / (5 * MINUTE)) + 1 }, (_, i) => from + i * 5 * MINUTE)
  const curve = (meter: Meter, unit = 1) =>
    moments.map((moment) => ({
      dateTime: timeText(moment),
      value: Number((powerAt(call, meter, systems, moment) / unit).toFixed(4)),
    }))
  return {
    actual: curve('generation'),
    theoretical: curve('theoretical'),
    ratio: curve('generation', 1000 * Math.max(1, capacityOf(systems))),
  }
}

/** kWh of each span. */
const energyCurve = ({ world }: Call, meter: Meter, systems: readonly System[], spans: readonly Span[]) =>
  spans.map((span) => ({ dateTime: timeText(span.from), value: round(world.energy.read(meter, systems, span)) }))

/** Each day of a range, as far as it is over. */
export function dayCurves(call: Call, systems: readonly System[], begin: string, end: string) {
  const [from, to] = [momentAt(begin), Math.min(momentAt(end), call.world.clock.now())]
  const days = Array.from({ length: Math.ceil((to - from) / DAY) }, (_, index) => ({
    from: from + index * DAY,
    to: Math.min(from + (index + 1) * DAY, to),
  }))
  const curve = (meter: Meter) => energyCurve(call, meter, systems, days)
  return { actual: curve('generation'), theoretical: curve('theoretical') }
}

/** The months of this year, up to now. Not every system has a guarantee. */
export function monthCurves(call: Call, systems: readonly System[]) {
  const { clock } = call.world
  const months = lastSpans(clock, 'month', dateOf(clock.today()).month)
  const curve = (meter: Meter, of = systems) => energyCurve(call, meter, of, months)
  const guaranteed = systems.filter((system) => guaranteedSystems(system.station).includes(system))
  return {
    actual: curve('generation'),
    theoretical: curve('theoretical'),
    guaranteed: guaranteed.length > 0 ? curve('guaranteed', guaranteed) : undefined,
  }
}

/** Some stations measure the sun themselves; for most others the platform's weather data stand in. */
export const monitorStatus = ({ index }: Station) => (index % 3 === 1 ? 2 : index % 11 === 5 ? 0 : 1)

/** The services of systems have a code of their own for those that can't be analysed. */
export const systemHealth = (status: HealthStatus): StationHealth =>
  status === 'unableAnalyze' ? 'unAnalysis' : status

/** What some systems of a station generated in all, and the health of the worst of them. */
export function healthOf({ world }: Call, station: Station, systems: readonly System[]) {
  const { health, energy } = world
  const place = {
    stationName: station.name,
    firstLevelName: station.place.province,
    secondLevelName: station.place.city,
  }
  const [first, ...others] = systems
  if (!first) {
    const unsupportedTags = ['equivalentHours', 'performanceRatio']
    return { record: { ...place, healthyStatus: 'unableAnalyze' as const, unsupportedTags } }
  }
  const worst = health.ofStation(station)
  const system = (others.length > 0 && analysedSystems(station).find((one) => health.of(one).status === worst)) || first
  const { status, hours, lowerLimit, upperLimit, performanceRatio } = health.of(system)
  return {
    hours: hours && round(hours),
    performanceRatio: performanceRatio && round(performanceRatio, 4),
    actualE: round(energy.read('generation', systems, health.span)),
    theoreticalE: round(energy.read('theoretical', systems, health.span)),
    record: {
      ...place,
      avgELowerLimit: round(lowerLimit),
      avgEUpperLimit: round(upperLimit),
      healthyStatus: status,
      lessThanThirtyDays: hours === undefined,
      powerCapacity: 1000 * capacityOf(systems),
      unsupportedTags: [],
    },
  }
}

serve(pvMonitor.devicesRunningData, (call) => ({
  deviceStatusSummaries: (['Inverter', 'TerminalCollector', 'EnvironmentalTester', 'ElectricMeter'] as const).map(
    (deviceType) => ({ deviceType, statusSummaries: statusCounts(call, systemsOf(call, call.text('id')), deviceType) }),
  ),
}))

/** The alarms that last at some systems of a station. */
export function alarmCount({ world }: Call, systems: readonly System[]) {
  const alarms = world.alarms.since(systems.slice(0, 1).map(({ station }) => station))
  return alarms.filter(({ end, device }) => end === undefined && systems.includes(device.system)).length
}

serve(pvMonitor.pvMonitorAlarmCount, (call) => alarmCount(call, systemsOf(call, call.text('id'))))

serve(pvMonitor.sysRunningData, (call) => {
  const { energy, clock } = call.world
  const systems = systemsOf(call, call.text('id'))
  const power = (meter: Meter) => powerAt(call, meter, systems, clock.now())
  return {
    todayE: figure('todayE', energy.read('generation', systems, spanAgo(clock, 'day'))),
    p: figure('p', power('generation')),
    theoryP: figure('theoryP', power('theoretical')),
    currPowerNormalizationPercent: figure(
      'currPowerNormalizationPercent',
      power('generation') / (10 * Math.max(1, capacityOf(systems))),
    ),
  }
})

serve(storageMonitor.statusSummary, (call) => {
  const [system] = systemsOf(call, call.text('id'))
  const codes = system ? call.world.condition.statusOf([system.station])(system) : []
  const abnormal = codes.filter((code) => code !== 5000)
  return {
    abnormalStatusSummaries: abnormal.map((status) => ({ status })),
    abnormalCount: abnormal.length,
    normalCount: codes.length - abnormal.length,
  }
})

/** First and last moment of a query. */
const rangeOf = ({ params }: Call) => {
  const { beginDate = '', endDate = '' } = params.dateRange as { beginDate?: string; endDate?: string }
  return [beginDate, endDate] as const
}

serve(pvMonitor.powerDay, (call) => {
  const { actual, theoretical, ratio } = powerCurves(call, systemsOf(call, call.text('systemId')), ...rangeOf(call))
  return {
    realPowerCurves: { curves: actual },
    theoreticalPowerCurves: { curves: theoretical },
    realTimePowerNormalCurves: ratio,
  }
})

serve(pvMonitor.eDay, (call) => {
  const { actual, theoretical } = dayCurves(call, systemsOf(call, call.text('systemId')), ...rangeOf(call))
  return { realECurves: { curves: actual }, assessmentECurves: { curves: theoretical } }
})

serve(pvMonitor.eMonth, (call) => {
  const { actual, theoretical, guaranteed } = monthCurves(call, systemsOf(call, call.text('systemId')))
  const efficiency = actual.map(({ dateTime, value }, month) => {
    const possible = theoretical[month]?.value
    return { dateTime, value: possible ? round((100 * value) / possible) : null }
  })
  return {
    realECurves: { curves: actual },
    theoryECurves: { curves: theoretical },
    assessmentECurves: { curves: guaranteed },
    systemEfficiencyCurves: { curves: efficiency },
  }
})

serve(pvMonitor.thirtyDaysRunHealthy, (call) => {
  const { station } = siteOf(call, call.text('id'))
  const systems = systemsOf(call, call.text('id'))
  const { hours, performanceRatio, actualE, theoreticalE, record } = healthOf(call, station, systems)
  const { strings } = lossesOf(call.world, systems, call.world.health.span)
  return {
    ...record,
    healthyStatus: systemHealth(record.healthyStatus),
    equivalentHours: { tag: 'equivalentHours', value: hours },
    performanceRatio: { tag: 'performanceRatio', value: performanceRatio },
    actualE: { tag: 'actualE', value: actualE },
    theoreticalE: { tag: 'theoreticalE', value: theoreticalE },
    stringFallingLoss: figure('stringFallingLoss', strings),
    monitorStatus: systems[0] && monitorStatus(systems[0].station),
  }
})
