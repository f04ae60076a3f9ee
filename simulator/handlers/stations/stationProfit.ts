import { groups } from '@/services/endpoints/groups'
import type { PeriodProfitInfo } from '@/services/endpoints/profit.records'
import type { Call } from '../../http/call'
import { round } from '../../http/figures'
import { serve } from '../../http/routes'
import { lastSpans, presentSpans, type Span, untilYesterday } from '../../world/calendar'
import { timeText } from '../../world/clock'
import { savingsOf } from '../../world/savings'

const { stationProfit, stationDetail, appVersion } = groups['3.0']

/** Reads what the homes know under a tag, of one station. */
const readerOf = ({ world, station }: Call) => {
  const { systems } = station('stationId')
  return (tag: string, span: Span) => round(world.energy.tag(tag, systems, span))
}

serve(stationProfit.today, (call) => {
  const read = readerOf(call)
  const { today } = presentSpans(call.world.clock)
  return {
    electricity: read('eTotalHold', today),
    predictedProfit: read('profitTotalPVTenant', today),
    selfUseRate: read('selfUseRate', today),
  }
})

function periodInfo(call: Call, span: Span): PeriodProfitInfo {
  const read = readerOf(call)
  return {
    electricity: read('eTotalHold', span),
    profit: read('profitTotalPVTenant', span),
    selfUseRate: read('selfUseRate', span),
  }
}

serve(stationProfit.month, (call) => periodInfo(call, presentSpans(call.world.clock).month))

serve(stationProfit.total, (call) => {
  const read = readerOf(call)
  const { ever } = presentSpans(call.world.clock)
  const info = periodInfo(call, ever)
  return {
    ...info,
    selfUseElec: read('selfUseEHold', ever),
    upGridElec: read('gridEHold', ever),
    profitPerKwh: info.electricity ? round((info.profit ?? 0) / info.electricity, 4) : undefined,
  }
})

/** The last twelve months in which the station ran, up to yesterday. */
function monthsOf(call: Call) {
  const read = readerOf(call)
  const { to } = untilYesterday(call.world.clock)
  const since = Math.min(...call.station('stationId').systems.map((system) => system.since))
  const months = lastSpans(call.world.clock, 'month', 12).filter((month) => month.to > since && month.from < to)
  return (tag: string) =>
    months.map((month) => ({
      dateTime: timeText(month.from),
      value: read(tag, { from: month.from, to: Math.min(month.to, to) }),
    }))
}

serve(stationProfit.months, (call) => {
  const curve = monthsOf(call)
  return { selfUse: curve('profitConsumptionPVHold'), upGrid: curve('profitGridPVHold') }
})

serve(stationProfit.monthsGen, (call) => {
  const curve = monthsOf(call)
  return { selfUse: curve('selfUseEHold'), upGrid: curve('gridEHold') }
})

const monthsSelfUse = (call: Call) => ({ dataList: monthsOf(call)('selfUseRate') })
serve(stationProfit.monthsSelfUse, monthsSelfUse)
serve(appVersion.selfUse, monthsSelfUse, { ignores: ['offset'] })

serve(stationDetail.contribution, (call) => {
  const savings = savingsOf(readerOf(call)('eTotalHold', presentSpans(call.world.clock).ever))
  return {
    standardCoal: round(savings.coal),
    co2EmissionReduction: round(savings.carbonDioxide),
    equivalentPlant: savings.trees,
  }
})
