import { groups } from '@/services/endpoints/groups'
import { round } from '../../http/figures'
import { serve } from '../../http/routes'
import { billStages, isPvBill } from '../../world/bills'
import { lastSpans, spanAgo, untilNow } from '../../world/calendar'
import { dateText, dayOf, timeText } from '../../world/clock'
import { savingsOf } from '../../world/savings'
import { connectedLately, peakPowerOf } from '../../world/stations'
import { alarmsFor } from '../messages/alarmPage'

const { asset, manager, tabHome } = groups['2.0']

serve(asset.overview, ({ world: { clock }, stations, systems, total }) => {
  const today = spanAgo(clock, 'day')
  const savings = savingsOf(total('eTotalHold', untilNow(clock)))
  return {
    myAssetSummariesResp: {
      totalProfit: total('profitTotalPVTenant', untilNow(clock)),
      totalPowerCapacity: 1000 * peakPowerOf(systems),
      totalPowerElec: total('eTotalHold', untilNow(clock)),
      stationCount: stations.length,
    },
    myAssetTodayRoiResp: {
      todayPowerElec: total('eTotalHold', today),
      todayPredictProfit: total('profitTotalPVTenant', today),
    },
    socialContributionResp: {
      standardCoal: round(savings.coal),
      co2EmissionReduction: round(savings.carbonDioxide),
      equivalentPlant: savings.trees,
    },
  }
})

serve(asset.monthlyCurve, ({ world, total }) => {
  const months = lastSpans(world.clock, 'month', 12)
  const curve = (tag: string) => months.map((month) => ({ dateTime: timeText(month.from), value: total(tag, month) }))
  return {
    monthlyProfitCurve: curve('profitTotalPVTenant'),
    monthlyPowerEleCurve: curve('eTotalHold'),
    monthlyProfitAndEleDetails: months.map((month) => ({
      month: dateText(dayOf(month.from)),
      selfUseElec: total('selfUseEHold', month),
      upGridElec: total('gridEHold', month),
      selfUseProfit: total('profitConsumptionPVHold', month),
      upGridProfit: total('profitGridPVHold', month),
    })),
  }
})

serve(asset.statisticsInfo, (call) => {
  const { world, stations } = call
  const { clock, energy, condition, gates, bills } = world
  const connected = connectedLately(stations, clock)
  const systems = connected.flatMap((station) => station.systems)
  const incidents = condition.troublesOf(stations)
  const asked = bills.of(stations, 1).filter((bill) => isPvBill(bill) && billStages[bill.stage].status !== undefined)
  const paid = asked.filter(({ stage }) => stage === 'paid').length
  const { risk, safe, unknown } = gates.groups(stations)
  return {
    stationStatusSummaryDetail: {
      baseStationSummary: { abnormalStationCount: new Set(incidents.map(({ system }) => system.station)).size },
    },
    myAssetNearlyGridStation: {
      stationCount: connected.length,
      stationTotalProfit: round(energy.tag('profitTotalPVTenant', systems, untilNow(clock))),
    },
    currentMonthBillsCount: { paidNum: paid, unpaidNum: asked.length - paid },
    alarmCount: { totalCount: alarmsFor(call, false).length },
    stationPfOverviewResp: {
      riskCount: { allStationCount: risk.length },
      noRiskCount: { allStationCount: safe.length },
      noPfCount: { allStationCount: unknown.length },
    },
  }
})

serve(manager.logo, ({ picture }) => ({ squareLogoFileUrl: picture('tenant-logo') }))

serve(tabHome.firstPriority, ({ stations: [first] }) => first && { id: first.id })
