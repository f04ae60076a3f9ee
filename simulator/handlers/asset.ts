import { groups } from '@/services/endpoints/groups'
import { failure } from '../http/answers'
import type { Call } from '../http/call'
import { round } from '../http/figures'
import { serve } from '../http/routes'
import { lastSpans, type Span, spanAgo, untilNow } from '../world/calendar'
import { dateText, dayOf, timeText } from '../world/clock'
import { savingsOf } from '../world/savings'
import { capacityOf } from '../world/stations'

const { asset, manager, tabHome } = groups['2.0']

/** Reads figures of all the user's systems. */
function reader({ world, stations }: Call) {
  const systems = stations.flatMap((station) => station.systems)
  return { systems, read: (tag: string, span: Span) => round(world.energy.tag(tag, systems, span) ?? 0) }
}

serve(asset.overview, (call) => {
  const { systems, read } = reader(call)
  const { clock } = call.world
  const today = spanAgo(clock, 'day')
  const savings = savingsOf(read('eTotalHold', untilNow(clock)))
  return {
    myAssetSummariesResp: {
      totalProfit: read('profitTotalTenant', untilNow(clock)),
      totalPowerCapacity: 1000 * capacityOf(systems, 'DistributedPV'),
      totalPowerElec: read('eTotalHold', untilNow(clock)),
      stationCount: call.stations.length,
    },
    myAssetTodayRoiResp: {
      todayPowerElec: read('eTotalHold', today),
      todayPredictProfit: read('profitTotalTenant', today),
    },
    socialContributionResp: {
      standardCoal: round(savings.coal),
      co2EmissionReduction: round(savings.carbonDioxide),
      equivalentPlant: savings.trees,
    },
  }
})

serve(asset.monthlyCurve, (call) => {
  const { read } = reader(call)
  const months = lastSpans(call.world.clock, 'month', 12)
  const curve = (tag: string) => months.map((month) => ({ dateTime: timeText(month.from), value: read(tag, month) }))
  return {
    monthlyProfitCurve: curve('profitTotalPVTenant'),
    monthlyPowerEleCurve: curve('eTotalHold'),
    monthlyProfitAndEleDetails: months.map((month) => ({
      month: dateText(dayOf(month.from)),
      selfUseElec: read('selfUseEHold', month),
      upGridElec: read('gridEHold', month),
      selfUseProfit: read('profitConsumptionPVHold', month),
      upGridProfit: read('profitGridPVHold', month),
    })),
  }
})

serve(asset.statisticsInfo, ({ world, stations }) => {
  const { clock, energy, condition, assessment, bills } = world
  const lately = spanAgo(clock, 'month', 3).from
  const isNew = (since: number) => since > lately && since < clock.now()
  const connected = stations.filter(({ systems }) => systems.some(({ since }) => isNew(since)))
  const systems = connected.flatMap((station) => station.systems)
  const incidents = condition.troublesOf(stations)
  const paid = bills.of(stations, 1).filter((bill) => bill.paid).length
  const atRisk = assessment.withLowPowerFactor(stations).length
  return {
    stationStatusSummaryDetail: {
      baseStationSummary: { abnormalStationCount: new Set(incidents.map(({ system }) => system.station)).size },
    },
    myAssetNearlyGridStation: {
      stationCount: connected.length,
      stationTotalProfit: round(energy.tag('profitTotalPVTenant', systems, untilNow(clock)) ?? 0),
    },
    currentMonthBillsCount: { paidNum: paid, unpaidNum: bills.of(stations, 1).length - paid },
    alarmCount: { totalCount: incidents.length },
    stationPfOverviewResp: {
      riskCount: { allStationCount: atRisk },
      noRiskCount: { allStationCount: stations.length - atRisk },
      noPfCount: { allStationCount: 0 },
    },
  }
})

serve(manager.logo, ({ picture }) => ({ squareLogoFileUrl: picture('tenant-logo') }))

serve(tabHome.firstPriority, ({ stations: [first] }) => {
  if (!first) throw failure('A0404', '暂无电站')
  return { id: first.id }
})
