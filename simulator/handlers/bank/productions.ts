import { groups } from '@/services/endpoints/groups'
import { round } from '../../http/figures'
import { serve } from '../../http/routes'
import { spanAround } from '../../world/calendar'
import { dateText, dayOf, momentAt, timeText } from '../../world/clock'

const { productions } = groups['2.0']

/** Day by day, the present one until now. */
serve(productions.getSevenProfit, ({ world: { clock, energy }, station, text }) => {
  const { systems } = station('id')
  const dayIn = (name: string) => dayOf(momentAt(`${text(name)} 00:00:00`))
  const since = dayOf(Math.min(...systems.map((system) => system.since)))
  const first = Math.max(since, dayIn('startDate'))
  const days = Math.min(clock.today(), dayIn('endDate')) - first + 1
  return {
    productionTime: dateText(since),
    stationPowerProfitTimeList: Array.from({ length: Math.max(0, days) }, (_, index) => {
      const { from, to } = spanAround(first + index, 'day')
      const span = { from, to: Math.min(to, clock.now()) }
      return {
        time: timeText(from),
        stationProfit: round(energy.tag('profitTotalTenant', systems, span)),
        electricity: round(energy.tag('eTotalHold', systems, span)),
      }
    }),
  }
})
