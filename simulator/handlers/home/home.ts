import { groups } from '@/services/endpoints/groups'
import type { AbnormalSystem, ApplicationCounts, HomeModuleInfo } from '@/services/endpoints/home.records'
import type { Call } from '../../http/call'
import { figure, round } from '../../http/figures'
import { serve } from '../../http/routes'
import { billStages } from '../../world/bills'
import { lastSpans, type SpanKind, spanAgo, untilNow } from '../../world/calendar'
import { timeText } from '../../world/clock'
import { deviceCount } from '../../world/devices'
import { type Incident, type Trouble, troubles } from '../../world/incidents'
import { savingsOf } from '../../world/savings'
import { capacityOf } from '../../world/stations'
import { percent } from '../../world/tags'
import { taskOverview } from '../tasks/maintainTask'

const { home, user } = groups['3.0']

serve(home.detail, ({ world, account, stations, systems, total }) => {
  const ever = untilNow(world.clock)
  const generation = total('eTotalHold', ever)
  const savings = savingsOf(generation)
  return {
    tenantName: account.company,
    profitTotalTenant: figure('profitTotalTenant', total('profitTotalTenant', ever)),
    greenPowerCapacityTenant: figure('greenPowerCapacityTenant', generation),
    stationCountHold: stations.length,
    pvPowerCapacity: 1000 * capacityOf(systems, 'DistributedPV'),
    essPowerCapacity: capacityOf(systems, 'Ess_Station'),
    standardCoal: round(savings.coal),
    co2EmissionReduction: round(savings.carbonDioxide),
    equivalentPlant: savings.trees,
  }
})

serve(home.maintainBaseInfo, ({ account, stations, systems }) => ({
  tenantName: account.company,
  stationCountHold: stations.length,
  pvPowerCapacity: 1000 * capacityOf(systems, 'DistributedPV'),
  customersCount: new Set(stations.map(({ owner }) => owner)).size,
}))

serve(user.system, ({ systems }) => ({
  inServiceSystems: [...new Set(systems.filter(({ phase }) => phase === 'InService').map(({ type }) => type))],
}))

serve(home.maintainModuleInfo, (call) => ({
  stationStatusOverview: stationsInTrouble(call),
  deviceStatusOverview: deviceOverview(call),
  maintainTaskOverview: taskOverview(call),
  alarmNotificationResp: newestNotice(call),
}))

function stationsInTrouble({ world, stations }: Call): HomeModuleInfo['stationStatusOverview'] {
  const incidents = world.condition.troublesOf(stations)
  const of = (trouble: Trouble) => incidents.filter((incident) => incident.trouble === trouble)
  const count = (list: Incident[]) => new Set(list.map(({ system }) => system.station)).size
  const systems = (trouble: Trouble) => of(trouble).map((incident) => abnormalSystem(incident, world.clock.now()))
  return {
    abnormalCount: count(incidents),
    abnormalStatusSummaries: (['fault', 'offline', 'inefficient', 'hazard'] as const).map((trouble) => ({
      status: troubles[trouble].station,
      count: count(of(trouble)),
    })),
    abnormalSystemSummary: {
      powerFaultSystems: systems('fault'),
      commFailureSystems: systems('offline'),
      lowEfficiencySystems: systems('inefficient'),
      safetyHazardSystems: systems('hazard'),
    },
  }
}

const abnormalSystem = ({ system, devices, start }: Incident, now: number): AbnormalSystem => ({
  stationId: system.station.id,
  stationName: system.station.name,
  systemId: system.id,
  systemName: system.name,
  faultContinueSeconds: Math.round((now - start) / 1000),
  faultDevicesCount: devices.length,
  allDevicesCount: deviceCount(system),
})

function deviceOverview({ world, stations }: Call): HomeModuleInfo['deviceStatusOverview'] {
  const counts = [...world.condition.countDevices(stations)]
  return {
    productionDeviceCount: counts.reduce((sum, [, count]) => sum + count, 0),
    productionStatusSummary: counts.map(([status, totalCount]) => ({ status, totalCount })),
  }
}

function newestNotice({ world, account, stations }: Call): HomeModuleInfo['alarmNotificationResp'] {
  const unread = world.notices.of(account, stations, 'alarm').filter(({ isUnread }) => isUnread)
  const [newest] = unread
  if (!newest) return { unreadCount: 0 }
  const { system, trouble, start } = newest.about
  return {
    unreadCount: unread.length,
    notificationId: newest.id,
    stationId: system.station.id,
    stationName: system.station.name,
    systemName: system.name,
    influences: [troubles[trouble].influence],
    occurTime: start,
  }
}

const counts: Record<string, (call: Call) => ApplicationCounts> = {
  SettlementStats: ({ world, stations }) => ({
    bill: {
      pendingPaymentCount: world.bills
        .lately(stations)
        .filter(({ stage }) => billStages[stage].appStatus === 'pending_payment').length,
    },
  }),
  PowerFactor: ({ world, stations }) => ({
    powerFactory: { monitoredStationCount: world.gates.groups(stations).risk.length },
  }),
  OMStats: (call) => ({ maintainTask: { overdueMaintainTaskCount: taskOverview(call).overdueNotReceivedNum } }),
  GenerationAssessment: ({ world, stations }) => ({
    electricityAssessment: { delayedProgressStationCount: world.assessment.systemsBehind(stations).length },
  }),
  StationEfficiencyDashboard: ({ world, stations }) => ({
    operationAnalysis: { inefficientStationCount: world.health.inefficient(stations).length },
  }),
}

serve(home.cardsInfo, (call) => ({
  applicationCards: call.list('queryApplicationCodes').map((code) => ({
    applicationCode: String(code),
    data: counts[String(code)]?.(call),
  })),
}))

/** So many days, months or years a curve shows. */
const lengths: Record<SpanKind, number> = { day: 7, month: 12, year: 5 }

serve(home.powerMonitorTagCurve, (call) => {
  const { energy, clock } = call.world
  const [systemType, kind] = [call.text('systemType'), call.text('dateType')]
  const systems = call.systems.filter(({ type }) => type === systemType)
  const names = [...new Set(call.list('tags').map(String))]
  const value = (tag: string, span = untilNow(clock)) => round(energy.tag(tag, systems, span))
  if (kind === 'total') return { systemCurveData: names.map((tag) => ({ tag, value: value(tag) })) }
  const spans = lastSpans(clock, kind as SpanKind, lengths[kind as SpanKind])
  return {
    systemCurveData: names.map((tag) => ({
      tag,
      curves: spans.map((span) => ({ dateTime: timeText(span.from), value: value(tag, span) })),
    })),
  }
})

serve(home.powerMonitorInfo, ({ world: { clock, energy }, account, stations, systems, total }) => {
  const ever = untilNow(clock)
  const read = (tag: string) => total(tag, ever)
  const storages = systems.filter(({ type, phase }) => type === 'Ess_Station' && phase === 'InService')
  const kept = storages.reduce((sum, { capacity, station }) => {
    return sum + capacity * energy.stateOfCharge(station.place, clock.now())
  }, 0)
  const consumption = energy.consumption(stations, ever)
  return {
    tenantName: account.company,
    pvSystem: {
      etotal: figure('eTotalHold', read('eTotalHold')),
      selfUseRate: figure('selfUseRate', read('selfUseRate')),
      profitPV: figure('profitTotalPVTenant', read('profitTotalPVTenant')),
    },
    essSystem: {
      enDischargeTotal: figure('dischargeETotalHold', read('dischargeETotalHold')),
      soc: figure('soc', kept / Math.max(1, capacityOf(systems, 'Ess_Station'))),
      arbitrageProfitSS: figure('profitTotalSSTenant', read('profitTotalSSTenant')),
    },
    ecSystem: {
      epTotal: figure('epTotal', consumption),
      greenERate: figure('greenERate', percent(read('selfUseEHold'), consumption)),
      co2Reduction: figure('co2Reduction', savingsOf(read('eTotalHold')).carbonDioxide / 1000),
    },
  }
})

serve(home.powerMonitorStationCard, ({ world, stations }) => {
  const statusOf = world.condition.statusOf(stations)
  const today = spanAgo(world.clock, 'day')
  return {
    dataList: stations.map((station) => ({
      stationId: station.id,
      stationName: station.name,
      statusList: statusOf(station),
      firstLevelName: station.place.province,
      secondLevelName: station.place.city,
      pvCapacity: 1000 * capacityOf(station.systems, 'DistributedPV'),
      essCapacity: capacityOf(station.systems, 'Ess_Station'),
      todayEpTotal: figure('todayEpTotal', world.energy.consumption([station], today)),
    })),
    total: stations.length,
  }
})
