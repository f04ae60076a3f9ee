/*
 * Answers the yearly analysis of a station, month by month: what it earned and what it generated.
 * Both answers take their months and their readers from one helper, so they cover the same time
 * and round alike. The amounts come from the energy meters, in total and for each period of the
 * tariff.
 */
import { groups } from '@/services/endpoints/groups'
import type { PeriodUse } from '@/services/endpoints/revenue.records'
import type { Call } from '../../http/call'
import { round } from '../../http/figures'
import { serve } from '../../http/routes'
import { type Span, wholeSpans } from '../../world/calendar'
import { dateText, dayAt, dayOf, startOf } from '../../world/clock'
import type { Meter } from '../../world/energy'
import { peakPowerOf } from '../../world/stations'
import { periods } from '../../world/tariffs'

const { appVersion } = groups['2.0']

/** The months of the asked year in which the station ran, up to yesterday. */
function monthsOf({ world, station, number }: Call) {
  const { systems } = station('station_id')
  const year = number('year')
  // December is given by its first moment, which is enough to name it as the last month of the
  // range.
  const span = { from: startOf(dayAt(year, 1)), to: startOf(dayAt(year, 12)) }
  // The earliest system decides. Without systems the minimum is Infinity, and the filter below
  // then leaves no month.
  const since = Math.min(...systems.map((system) => system.since))
  const read = (meter: Meter, month: Span) => round(world.energy.read(meter, systems, month))
  const byPeriod = (meter: Meter, month: Span): PeriodUse[] =>
    periods.map((period) => ({ period, value: round(world.energy.read(meter, systems, month, period)) }))
  // Comparing the end of the month keeps the one in which the station began: a start on 15 March
  // drops February but not March.
  const months = wholeSpans(world.clock, 'month', span).filter(({ to }) => to > since)
  return { systems, months, read, byPeriod }
}

const dateOf = (month: Span) => dateText(dayOf(month.from))

serve(appVersion.getRevenueAnalysis, (call) => {
  const { months, read, byPeriod } = monthsOf(call)
  return {
    monthProfits: months.map((month) => {
      // The total is the sum of the two rounded parts, so it agrees with what the app shows beside
      // it.
      const selfProfit = read('selfUseProfit', month)
      const gridProfit = read('fedInProfit', month)
      return {
        date: dateOf(month),
        totalProfit: round(selfProfit + gridProfit),
        selfProfit,
        gridProfit,
        periods: byPeriod('selfUseProfit', month),
      }
    }),
  }
})

serve(appVersion.getElectricity, (call) => {
  const { systems, months, read, byPeriod } = monthsOf(call)
  // Without peak power there is nothing to divide by, and the equivalent hours are left out.
  // Otherwise 1200 generated at a peak of 10 makes 120 hours.
  const peakPower = peakPowerOf(systems)
  return {
    monthEs: months.map((month) => {
      const totalE = read('generation', month)
      return {
        date: dateOf(month),
        totalE,
        selfE: read('selfUse', month),
        gridE: read('fedIn', month),
        monthEquivalentHours: peakPower ? round(totalE / peakPower) : undefined,
        periods: byPeriod('selfUse', month),
      }
    }),
  }
})
