import { groups } from '@/services/endpoints/groups'
import { failure } from '../../http/answers'
import type { Call } from '../../http/call'
import { figure, round } from '../../http/figures'
import { serve } from '../../http/routes'
import type { BillStage } from '../../world/bills'
import { presentSpans, type Span } from '../../world/calendar'
import { amountOf } from '../../world/statements'

const { profitSys } = groups['3.0']

function systemOf({ systems, text }: Call) {
  const system = systems.find(({ id }) => id === text('systemId'))
  if (!system) throw failure('A0404', '系统不存在')
  return system
}

/** Reads what the services of a station know under a tag. */
function readerOf(call: Call) {
  const { clock, energy } = call.world
  const system = systemOf(call)
  const spans = presentSpans(clock)
  const value = (tag: string, span: Span = spans.ever) => energy.stationTag(tag, [system], span)
  return { system, spans, value, read: (tag: string, span?: Span) => figure(tag, value(tag, span), 4) }
}

serve(profitSys.pv, (call) => {
  const { read, spans } = readerOf(call)
  const { today, month, year } = spans
  return {
    todayEstimateProfit: read('profitTotalPV', today),
    todayE: read('eTotal', today),
    todaySelfUseRate: read('selfUseRate', today),
    currentMonthTotalProfit: read('profitTotalPV', month),
    currentMonthTotalE: read('eTotal', month),
    currentMonthSelfUseRate: read('selfUseRate', month),
    currentYearTotalProfit: read('profitTotalPV', year),
    currentYearTotalE: read('eTotal', year),
    currentYearSelfUseRate: read('selfUseRate', year),
    totalProfit: read('profitTotalPV'),
    totalE: read('eTotal'),
    totalSelfUseRate: read('selfUseRate'),
    totalSelfUseE: read('selfUseE'),
    totalGridE: read('gridE'),
    totalWeightedEPrice: read('weightedEPrice'),
  }
})

serve(profitSys.ess, (call) => {
  const { read, value, spans, system } = readerOf(call)
  const { today, month, year } = spans
  const profit = value('profitTotalSS')
  const discharged = value('enDischargeTotal')
  const cycles = value('enCeTotal') / system.capacity
  return {
    todayEstimateProfit: read('profitTotalSS', today),
    todayEnCeTotal: read('enCeTotal', today),
    todayEnDischargeTotal: read('enDischargeTotal', today),
    currentMonthTotalProfit: read('profitTotalSS', month),
    currentMonthEnCeTotal: read('enCeTotal', month),
    currentMonthEnDischargeTotal: read('enDischargeTotal', month),
    currentYearTotalProfit: read('profitTotalSS', year),
    currentYearEnCeTotal: read('enCeTotal', year),
    currentYearEnDischargeTotal: read('enDischargeTotal', year),
    totalProfit: read('profitTotalSS'),
    arbitrageProfit: read('arbitrageProfitSS'),
    enDischargeTotal: read('enDischargeTotal'),
    enCycleCount: figure('enCycleCount', cycles),
    profitPerCycle: cycles ? figure('profitPerCycle', profit / cycles) : undefined,
    totalWeightedEPrice: discharged ? figure('weightedEPriceSS', profit / discharged, 4) : undefined,
  }
})

/** What the open statements wait for. */
const waits: Record<string, readonly BillStage[]> = {
  to_approve: ['maintainer', 'investor', 'customer'],
  to_pay: ['unpaid', 'paying'],
  overdue_to_pay: ['overdue'],
}

serve(profitSys.settlement, (call) => {
  const { energy, bills } = call.world
  const system = systemOf(call)
  const statements = bills.lately([system.station]).filter((bill) => bill.system === system)
  return {
    lastMonthSettlementId: bills.of([system.station], 1).find((bill) => bill.system === system)?.id,
    statusSummaryInfos: Object.entries(waits).map(([status, stages]) => {
      const open = statements.filter(({ stage }) => stages.includes(stage))
      return {
        status,
        count: open.length,
        amountSum: round(open.reduce((sum, bill) => sum + amountOf(energy, bill), 0)),
      }
    }),
  }
})
