import { groups } from '@/services/endpoints/groups'
import type { InvestRewardItem } from '@/services/endpoints/profit.records'
import { round } from '../../http/figures'
import { answerTo } from '../../http/paging'
import { serve } from '../../http/routes'
import type { StationReturn } from '../../world/costs'
import { peakPowerOf, type Station } from '../../world/stations'

const { profit } = groups['3.0']

interface Row extends StationReturn {
  station: Station
}

serve(profit.rewards, ({ world, stations, page }) => {
  const rows = stations.map((station): Row => ({ station, ...world.costs.returnOf(station) }))
  const { dataList, ...rest } = answerTo(rows, page, {
    InvestRewardsRate: ({ rate }) => rate,
    ProductionTime: ({ station: { systems } }) => Math.min(...systems.map(({ since }) => since)),
  })
  return { ...rest, dataList: dataList.map(rewardOf) }
})

const years = (days: number) => round(days / 365)

function rewardOf({ station, costs, totalCost, profit: earned, rate, days, paybackDays }: Row): InvestRewardItem {
  const { id, name, place, systems } = station
  return {
    stationId: id,
    stationName: name,
    areaName: place.city,
    powerCapacity: round(peakPowerOf(systems)),
    isAllSystemInService: systems.every(({ phase }) => phase === 'InService'),
    investRewardsRate: rate === undefined ? null : round(rate, 4),
    totalProfit: round(earned),
    totalCost: totalCost ?? null,
    constructionCost: costs?.construction,
    maintenanceCost: costs?.maintenance,
    financialCost: costs?.financing,
    paybackYears: rate !== undefined && rate >= 1 && paybackDays !== undefined ? years(paybackDays) : null,
    netIncome: totalCost === undefined ? null : round(earned - totalCost),
    estimatedPaybackYears: paybackDays === undefined ? -1 : years(paybackDays),
    remainingPaybackYears: paybackDays === undefined ? null : years(Math.max(0, paybackDays - days)),
  }
}
