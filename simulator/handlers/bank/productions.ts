import { groups } from '@/services/endpoints/groups'
import { round } from '../../http/figures'
import { serve } from '../../http/routes'
import { spanAround } from '../../world/calendar'
import { dateText, dayOf, momentAt, timeText } from '../../world/clock'

const { productions } = groups['2.0']

/** Day by day: the last ones up to yesterday, or those of a time, of which the present day counts until now. */
serve(productions.getSevenProfit, ({ world: { clock, energy }, station, text, params }) => {
  const { systems } = station('id')
  const dayIn = (name: string) => dayOf(momentAt(`${text(name)} 00:00:00`))
  const today = clock.today()
  const [begin, end] =
    params.recentDays === undefined
      ? [dayIn('startDate'), Math.min(today, dayIn('endDate'))]
      : [today - Number(params.recentDays), today - 1]
  const since = dayOf(Math.min(...systems.map((system) => system.since)))
  const first = Math.max(since, begin)
  const days = Array.from({ length: Math.max(0, end - first + 1) }, (_, index) => {
    const { from, to } = spanAround(first + index, 'day')
    const span = { from, to: Math.min(to, clock.now()) }
    return {
      time: timeText(from),
      stationProfit: round(energy.tag('profitTotalPVTenant', systems, span)),
      electricity: round(energy.tag('eTotalHold', systems, span)),
    }
  })
  const sum = (figure: 'stationProfit' | 'electricity') => round(days.reduce((total, day) => total + day[figure], 0))
  return {
    productionTime: dateText(since),
    periodProfit: sum('stationProfit'),
    periodElectricity: sum('electricity'),
    stationPowerProfitTimeList: days,
  }
})
