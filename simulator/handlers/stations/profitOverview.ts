import { groups } from '@/services/endpoints/groups'
import type { CostItem, InvestRewardsSummary } from '@/services/endpoints/profit.records'
import { failure } from '../../http/answers'
import { figure, round } from '../../http/figures'
import { serve } from '../../http/routes'
import { presentSpans, untilYesterday } from '../../world/calendar'
import type { StationCosts } from '../../world/costs'

const { profitOverview } = groups['3.0']

serve(profitOverview.overview, ({ world, station }) => {
  const { systems } = station('stationId')
  const { today, month, year, ever } = presentSpans(world.clock)
  const read = (tag: string, span = ever) => figure(tag, world.energy.tag(tag, systems, span))
  const [all, pv, storage] = ['profitTotalTenant', 'profitTotalPVTenant', 'profitTotalSSTenant'] as const
  return {
    todayEstimateProfit: read(all, today),
    todayEstimateProfitPV: read(pv, today),
    todayEstimateProfitSS: read(storage, today),
    currentMonthTotalProfit: read(all, month),
    currentMonthTotalProfitPV: read(pv, month),
    currentMonthTotalProfitSS: read(storage, month),
    currentYearTotalProfit: read(all, year),
    currentYearTotalProfitPV: read(pv, year),
    currentYearTotalProfitSS: read(storage, year),
    totalProfit: read(all),
    totalProfitPV: read(pv),
    totalProfitSS: read(storage),
  }
})

const costNames: Record<string, [name: string, cost: keyof StationCosts]> = {
  TotalCost: ['建站成本', 'construction'],
  MaintenanceCost: ['运维成本', 'maintenance'],
  FinancialCost: ['融资成本', 'financing'],
}

serve(profitOverview.investRewards, ({ world, station }): InvestRewardsSummary => {
  const asked = station('stationId')
  const { costs, totalCost, profit, rate, days, paybackDays } = world.costs.returnOf(asked)
  const earned = (tag: string) => round(world.energy.tag(tag, asked.systems, untilYesterday(world.clock)))
  return {
    isAllSystemInService: asked.systems.every(({ phase }) => phase === 'InService'),
    totalCost: totalCost ?? null,
    costItems: costs && Object.entries(costNames).map(([code, [name, cost]]) => ({ code, name, value: costs[cost] })),
    totalProfit: round(profit),
    totalProfitPV: earned('profitTotalPVTenant'),
    totalProfitSS: earned('profitTotalSSTenant'),
    investRewardsRate: rate === undefined ? null : round(rate, 4),
    estimatedPaybackDays: paybackDays === undefined ? null : Math.round(paybackDays),
    remainingPaybackDays: paybackDays === undefined ? null : Math.max(0, Math.round(paybackDays - days)),
    netIncome: totalCost === undefined ? null : round(profit - totalCost),
  }
})

serve(profitOverview.cost, ({ world, station, list }) => {
  const items = list('costItems') as CostItem[]
  const amount = (wanted: keyof StationCosts) => {
    const value = Number(items.find(({ code }) => costNames[code]?.[1] === wanted)?.value || 0)
    if (!(value >= 0)) throw failure('A0400', '成本金额有误')
    return value
  }
  world.costs.save(station('stationId'), {
    construction: amount('construction'),
    maintenance: amount('maintenance'),
    financing: amount('financing'),
  })
  return {}
})
