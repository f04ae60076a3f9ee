import { groups } from '@/services/endpoints/groups'
import type { Call } from '../../http/call'
import { round } from '../../http/figures'
import { serve } from '../../http/routes'
import { lastSpans, spanAround } from '../../world/calendar'
import { type Clock, dateText, dayOf, HOUR } from '../../world/clock'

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
          totalProfit: read('profitTotalTenant'),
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
