import { groups } from '@/services/endpoints/groups'
import { round } from '../../http/figures'
import { serve } from '../../http/routes'
import { lastSpans, type Span, spanAgo, untilYesterday } from '../../world/calendar'
import { dayOf, monthText } from '../../world/clock'
import { savingsOf } from '../../world/savings'
import type { Station } from '../../world/stations'
import { percent } from '../../world/tags'
import type { World } from '../../world/world'
import { inverterIn } from '../devices/series'

const { appVersion } = groups['2.0']

/** Months in which the costs of a station are to come back. */
const TERM = 60

/** 元 for a tonne of carbon dioxide. */
const CARBON_PRICE = 52.78

/** What a station has cost, and earned with its sun until yesterday: the parts beside it tell of nothing else. */
export function returnsOf({ clock, energy, costs }: World, asked: Station) {
  const ever = untilYesterday(clock)
  const earned = (span: Span) =>
    round(energy.tag('profitTotalPVTenant', asked.systems, { from: span.from, to: Math.min(span.to, ever.to) }))
  const { totalCost } = costs.returnOf(asked)
  /** A month's part of the costs. */
  const investment = totalCost && round(totalCost / TERM)
  const month = earned(spanAgo(clock, 'month'))
  return {
    earned,
    totalReturnInfo: { profit: earned(ever), investment: totalCost },
    currMonthReturnInfo: {
      profit: month,
      investment,
      returnRate: investment ? round(percent(month, investment)) : undefined,
    },
  }
}

serve(appVersion.total, ({ world, station }) => {
  const asked = station('stationId')
  const { clock, energy, bills, contracts } = world
  const ever = untilYesterday(clock)
  const read = (tag: string, span = ever) => round(energy.tag(tag, asked.systems, span))
  const { earned, ...returns } = returnsOf(world, asked)
  const { investment } = returns.currMonthReturnInfo
  const since = Math.min(...asked.systems.map((system) => system.since))
  const { carbonDioxide } = savingsOf(read('eTotalHold'))
  return {
    ...returns,
    returnSegmentInfos: lastSpans(clock, 'month', 12)
      .filter(({ to }) => to > since)
      .reverse()
      .map((span) => ({ date: monthText(dayOf(span.from)), investment, profit: earned(span) })),
    currMonthEInfo: { totalE: read('eTotalHold', { from: spanAgo(clock, 'month').from, to: ever.to }) },
    financeFlag: contracts.isFinanced(asked),
    monthBillAvailable: bills.of([asked], 1).length > 0,
    profitDetail: {
      totalProfit: read('profitTotalPVTenant'),
      totalE: read('eTotalHold'),
      selfUseRate: read('selfUseRate'),
      selfUseE: read('selfUseEHold'),
      selfUseProfit: read('profitConsumptionPVHold'),
      gridE: read('gridEHold'),
      gridProfit: read('profitGridPVHold'),
      carbonEmissionWeight: round(carbonDioxide),
      carbonEmissionProfit: round((CARBON_PRICE * carbonDioxide) / 1000),
    },
  }
})

serve(appVersion.getCurrentseries, (call) => {
  const { strings, clock } = call.world
  const inverter = inverterIn(call)
  const all = strings.of(inverter).flatMap((mppt) => mppt.strings)
  const current = (number: number) => round(strings.currents(inverter, number, [clock.now()])[0] ?? 0)
  return {
    seriesSwitch: Object.fromEntries(all.map(({ number, isOn }) => [number, isOn])),
    seriesCurrent: Object.fromEntries(all.map(({ number }) => [number, current(number)])),
  }
})

serve(appVersion.updateCurrentSeries, (call) => {
  const { world, account, number, params } = call
  const inverter = inverterIn(call)
  const switched = number('number')
  const mppts = world.strings.of(inverter).map((mppt) => ({
    ...mppt,
    strings: mppt.strings.map((string) =>
      string.number === switched ? { ...string, isOn: params.switchFlag === true } : string,
    ),
  }))
  world.strings.configure(inverter, mppts, account)
})
