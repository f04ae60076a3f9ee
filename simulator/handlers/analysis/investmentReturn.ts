/*
 * Reports what PV brought the investor, in money and in energy. For each there is a summary, with
 * the total until now and that of one month, and a paged list of stations for one month. The lists
 * share a helper that picks the stations and the spans, and each adds its own two figures. Sums
 * run up to the present moment, while rates stop at the last full day.
 */
import { groups } from '@/services/endpoints/groups'
import type { StationMonthReturn } from '@/services/endpoints/investmentReturn.records'
import type { Call } from '../../http/call'
import { round } from '../../http/figures'
import { pageOf } from '../../http/paging'
import { serve } from '../../http/routes'
import { type Span, spanAround, untilNow } from '../../world/calendar'
import { dayOf, momentAt, startOf } from '../../world/clock'
import { dailyHours, profitPerKWh } from '../../world/rankings'
import { pvOf, type System } from '../../world/stations'

const { investmentReturn } = groups['3.0']

/** The month of the day that is asked for, as far as it is over. */
function monthOf({ world: { clock }, text }: Call, name: string): Span {
  // A day is asked for but its whole month is meant: 2024-03-15 gives 1 March up to 1 April, or up
  // to now if March is still running.
  const { from, to } = spanAround(dayOf(momentAt(`${text(name)} 00:00:00`)), 'month')
  return { from, to: Math.min(to, clock.now()) }
}

/**
 * Summary and list read the same tag, so they speak of the same quantity; change it here for both.
 */
const PROFIT = 'profitTotalPVTenant'
const ENERGY = 'eTotalHold'

serve(investmentReturn.profitSummary, (call) => ({
  profitTotal: call.total(PROFIT, untilNow(call.world.clock)),
  currMonthProfitTotal: call.total(PROFIT, monthOf(call, 'appointMonth')),
}))

serve(investmentReturn.generationSummary, (call) => ({
  eTotal: call.total(ENERGY, untilNow(call.world.clock)),
  currMonthETotal: call.total(ENERGY, monthOf(call, 'appointMonth')),
}))

/** The stations with PV that were in operation in a month, each with its figures. */
function stationsIn(
  call: Call,
  read: (systems: readonly System[], month: Span, whole: Span) => Partial<StationMonthReturn>,
) {
  const { stations, page, world } = call
  // The whole span ends at the start of today. On 10 March the sums include the hours of today,
  // but the rates cover 1 to 9 March, as a day half over would pull the hours per day down. On the
  // first of a month the whole span is empty.
  const month = monthOf(call, 'date')
  // Rates count whole days, as the rankings do.
  const whole = { ...month, to: Math.min(month.to, startOf(world.clock.today())) }
  // One PV system that began before the month's end is enough, so a station that starts within the
  // month is listed. Those without PV drop out.
  const running = stations.filter((station) => pvOf(station.systems).some(({ since }) => since < month.to))
  // Paging comes before the energy is read, so the meters are asked for the stations of this page
  // alone.
  const { dataList, ...rest } = pageOf(running, page)
  return {
    ...rest,
    dataList: dataList.map(
      (station): StationMonthReturn => ({
        stationId: station.id,
        stationName: station.name,
        location: { firstLevelName: station.place.province, secondLevelName: station.place.city },
        ...read(pvOf(station.systems), month, whole),
      }),
    ),
  }
}

serve(investmentReturn.profitList, (call) => {
  const { energy } = call.world
  // A price of 0 means that there is nothing to weigh, as on the first day of a month, and is sent
  // as null; the profit stays a number.
  return stationsIn(call, (systems, month, whole) => ({
    profitTotal: round(energy.tag(PROFIT, systems, month)),
    weightedEPrice: profitPerKWh(energy, systems, whole) || null,
  }))
})

serve(investmentReturn.generationList, (call) => {
  const { energy } = call.world
  // Hours of 0 become null in the same way, while the energy keeps its 0.
  return stationsIn(call, (systems, month, whole) => ({
    eTotal: round(energy.tag(ENERGY, systems, month)),
    dailyEquivalentHours: dailyHours(energy, systems, whole) || null,
  }))
})
