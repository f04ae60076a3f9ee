import { groups } from '@/services/endpoints/groups'
import type { Findings } from '@/services/endpoints/reports.records'
import { failure } from '../../http/answers'
import type { Call } from '../../http/call'
import { round } from '../../http/figures'
import { pageOf } from '../../http/paging'
import { serve } from '../../http/routes'
import type { Span } from '../../world/calendar'
import { type Day, dateOf, dateText, dayOf, monthText } from '../../world/clock'
import { findings, monthlyReport as monthOf, portfolio, reportedMonths } from '../../world/reports'
import { pvOf } from '../../world/stations'

const { monthlyReport } = groups['3.0']

const idOf = (day: Day) => Number(monthText(day).replace('-', ''))
const datesOf = ({ from, to }: Span) => ({
  reportBeginDate: dateText(dayOf(from)),
  reportEndDate: dateText(dayOf(to) - 1),
})

serve(monthlyReport.index, ({ world, systems, page }) => {
  const { dataList, ...rest } = pageOf(reportedMonths(world, systems), page)
  return {
    ...rest,
    dataList: dataList.map((span) => {
      const first = dayOf(span.from)
      const { year, month } = dateOf(first)
      return { id: idOf(first), reportName: `${year}年${month}月资产管理报告`, ...datesOf(span) }
    }),
  }
})

function monthAskedFor({ world, systems, text }: Call): Span {
  const month = reportedMonths(world, systems).find(({ from }) => String(idOf(dayOf(from))) === text('reportId'))
  if (!month) throw failure('A0404', '报告不存在')
  return month
}

serve(monthlyReport.show, (call) => {
  const { world, stations, systems, total } = call
  const month = monthAskedFor(call)
  const ever = { from: 0, to: month.to }
  const { generation, profit, change, yearlyChange, trend, bestByHours, bestByProfit } = monthOf(world, stations, month)
  const { building, adjusting, inService } = portfolio(stations, month)
  const capacity = pvOf(systems).reduce((sum, system) => sum + (system.since < month.to ? system.capacity : 0), 0)
  const [selfUseProfit, gridProfit] = [total('profitConsumptionPVHold', month), total('profitGridPVHold', month)]
  return {
    ...datesOf(month),
    insertData: {
      insertBuildingStationSize: building.entered,
      insertAdjustingStationSize: adjusting.entered,
      insertStationSize: inService.entered,
    },
    currMonthData: {
      currMonthTotalE: round(generation),
      currMonthTotalProfit: round(profit),
      currMonthSelfUseProfit: selfUseProfit,
      currMonthGridProfit: gridProfit,
      totalE: total('eTotalHold', ever),
      totalProfit: total('profitTotalPVTenant', ever),
    },
    assetOverviewData: {
      totalStationSize: building.standing + adjusting.standing + inService.standing,
      totalPowerCapacity: 1000 * capacity,
      inServiceStationSize: inService.standing,
      adjustingStationSize: adjusting.standing,
      buildingStationSize: building.standing,
    },
    runningTrendData: {
      currMonthTotalE: round(generation),
      currMonthEMomChangeTotalEPercent: change.generation,
      currMonthEYoyChangePercent: yearlyChange.generation,
      currMonthTotalProfit: round(profit),
      currMonthProfitMomChangePercent: change.profit,
      currMonthProfitYoyChangePercent: yearlyChange.profit,
      monthEProfits: trend.map((one) => ({
        month: dateText(dayOf(one.month.from)),
        totalE: round(one.generation),
        totalProfit: round(one.profit),
      })),
      currMonthSelfUseE: total('selfUseEHold', month),
      currMonthGridE: total('gridEHold', month),
      currMonthSelfUseProfit: selfUseProfit,
      currMonthGridProfit: gridProfit,
    },
    assetInvestmentEfficiencyInfo: {
      stationEInfos: bestByHours.map(({ subject, value }) => ({
        stationName: subject.name,
        dailyEpgHourCount: value,
      })),
      stationProfitInfos: bestByProfit.map(({ subject, value }) => ({
        stationName: subject.name,
        weightedPrice: value,
      })),
    },
    lumoraRecommendInfo: recommendations(call, month),
  }
})

function recommendations({ world, stations }: Call, month: Span): Findings {
  const { dusty, weakStrings, lowSelfUse, atRisk } = findings(world, stations, month)
  return {
    stationDeviceCleanRecommendDetails: dusty.map(({ station, due }) => ({
      stationName: station.name,
      recommendDate: dateText(due),
    })),
    stationInverterStringFallingDetails: weakStrings.map(({ station, incidents }) => ({
      stationName: station.name,
      inverterStringFallingInfos: incidents.flatMap(({ devices, string = 1 }) =>
        devices.map(({ name }) => ({ deviceName: name, stringFallNos: [string] })),
      ),
    })),
    stationSelfUsePercentDetails: lowSelfUse.map(({ station, rate }) => ({
      stationName: station.name,
      selfUsePercent: round(rate),
    })),
    stationPowerFactoryDetails: atRisk.map(({ station, powerFactor = 0 }) => ({
      stationName: station.name,
      powerFactory: round(100 * powerFactor),
    })),
  }
}
