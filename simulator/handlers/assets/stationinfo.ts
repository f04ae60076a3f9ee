import { groups } from '@/services/endpoints/groups'
import type { Call } from '../../http/call'
import { round } from '../../http/figures'
import { serve } from '../../http/routes'
import { lastSpans, spanAgo, spanAround } from '../../world/calendar'
import { type Clock, dateText, dayOf, HOUR } from '../../world/clock'
import type { Meter } from '../../world/energy'
import { pvStatement } from '../../world/statements'
import { pvOf } from '../../world/stations'
import { type Period, periods } from '../../world/tariffs'

const { stationinfo } = groups['3.0']

/** Today, and so many days before it. */
const daysOf = ({ number }: Call, clock: Clock) => lastSpans(clock, 'day', number('beforeTodayCount') + 1)

/** Of a day that is over, the weather at noon. */
const weatherOf = (call: Call, from: number) => {
  const { clock, energy } = call.world
  return energy.sky.weather(call.station().place, Math.min(from + 12 * HOUR, clock.now()))
}

serve(stationinfo.today, (call) => {
  const { clock, energy } = call.world
  const { systems } = call.station()
  return {
    dataList: daysOf(call, clock).map((span) => {
      const read = (tag: string) => round(energy.tag(tag, systems, span))
      return {
        date: dateText(dayOf(span.from)),
        weatherInfo: { icon: weatherOf(call, span.from) },
        expectE: round(energy.read('guaranteed', systems, spanAround(dayOf(span.from), 'day'))),
        profitDetail: {
          totalProfit: read('profitTotalPVTenant'),
          totalE: read('eTotalHold'),
          selfUseRate: read('selfUseRate'),
          selfUseE: read('selfUseEHold'),
          gridE: read('gridEHold'),
        },
      }
    }),
  }
})

serve(
  stationinfo.weather,
  (call) => ({
    dataList: daysOf(call, call.world.clock).map(({ from }) => ({
      date: dateText(dayOf(from)),
      icon: weatherOf(call, from),
    })),
  }),
  { ignores: ['beginDate', 'endDate'] },
)

serve(stationinfo.bill, ({ world: { clock, energy }, station, number }) => {
  const { systems } = station('stationId')
  const month = spanAgo(clock, 'month', -number('offset'))
  /** By periods that the month had, and in all: the rows add up to the cent. */
  const account = (valueIn: (period: Period) => number) => {
    const rows = periods.map((period) => ({ period, value: round(valueIn(period)) })).filter(({ value }) => value > 0)
    return { rows, total: round(rows.reduce((sum, { value }) => sum + value, 0)) }
  }
  const fedIn = (meter: Meter) => account((period) => energy.read(meter, systems, month, period))
  // What the site pays for is what its statements say.
  const paidFor = pvOf(systems).flatMap((system) => pvStatement(energy, system, month).rows)
  const used = (figure: 'energy' | 'amount') =>
    account((period) => paidFor.reduce((sum, row) => sum + (row.period === period ? row[figure] : 0), 0))
  const [self, grid] = [used('energy'), fedIn('fedIn')]
  const [selfProfit, gridProfit] = [used('amount'), fedIn('fedInProfit')]
  return {
    beginDate: dateText(dayOf(month.from)),
    endDate: dateText(dayOf(month.to - 1)),
    eInfo: {
      totalE: round(self.total + grid.total),
      selfE: self.total,
      gridE: grid.total,
      selfPeriods: self.rows,
      gridPeriods: grid.rows,
    },
    profitInfo: {
      totalProfit: round(selfProfit.total + gridProfit.total),
      selfProfit: selfProfit.total,
      gridProfit: gridProfit.total,
      selfPeriods: selfProfit.rows,
      gridPeriods: gridProfit.rows,
    },
  }
})
