/*
 * Shows how far PV lowers the peak demand of stations. The index gives one month for many
 * stations, the detail gives one station through its past months. Both take the peak before and
 * after from the same calculation and start with the month in which the first PV system was
 * connected.
 */
import type { DemandRecord } from '@/services/endpoints/demand.records'
import { groups } from '@/services/endpoints/groups'
import { round } from '../../http/figures'
import { elsewhere, matching, pageOf } from '../../http/paging'
import { serve } from '../../http/routes'
import { type Span, spanAgo, spanAround } from '../../world/calendar'
import { dateText, dayOf, momentAt, monthText } from '../../world/clock'
import { peakOf } from '../../world/peaks'
import { pvOf, type Station } from '../../world/stations'

const { demandQuery } = groups['3.0']

/**
 * The month is no column of a station; the handler reads it itself to choose the span.
 */
const columns = { stationName: ({ name }: Station) => name, month: elsewhere } as const

/** Since when the sun helps a station. */
const connectedAt = ({ systems }: Station) => Math.min(...pvOf(systems).map(({ connected }) => connected))

serve(demandQuery.index, ({ world, stations, page, text }) => {
  const month = spanAround(dayOf(momentAt(`${text('month')}-01 00:00:00`)), 'month')
  // A station without PV has Infinity as its connection, since that is the minimum of an empty
  // list, and so drops out here. One connected within the month stays.
  const connected = matching(stations, page, columns).filter((station) => connectedAt(station) < month.to)
  const { dataList, ...rest } = pageOf(connected, page)
  return {
    ...rest,
    dataList: dataList.map((station): DemandRecord => {
      // No peak leaves the rate undefined, and a rate of 0 is passed on as 0. Four digits keep two
      // decimals of a percentage: 0.12345 is about 12.35 %.
      const rate = peakOf(world.energy, station, month)?.rate
      return {
        stationId: station.id,
        stationName: station.name,
        connectionDate: dateText(dayOf(connectedAt(station))),
        reduceDemandRate: rate && round(rate, 4),
      }
    }),
  }
})

/** The months that are over since a station was connected, the latest first. */
function monthsOf(station: Station, last: Span) {
  const months: Span[] = []
  // The day before the first of a month lies in the month before, whatever its length: from 1
  // March the step leads to the last of February. The loop ends at the month that closed before
  // the connection.
  for (let month = last; month.to > connectedAt(station); month = spanAround(dayOf(month.from) - 1, 'month'))
    months.push(month)
  return months
}

serve(demandQuery.detail, ({ world: { clock, energy }, station, page }) => {
  const site = station()
  const { dataList, ...rest } = pageOf(monthsOf(site, spanAgo(clock, 'month', 1)), page)
  return {
    ...rest,
    dataList: dataList.map((span) => {
      const month = monthText(dayOf(span.from))
      const peak = peakOf(energy, site, span)
      // A month without a peak keeps its row, with nothing but its name, so the list has no gaps.
      if (!peak) return { month }
      const { before, after, rate, saved } = peak
      return {
        month,
        maximumDemandBefore: round(before),
        maximumDemandAfter: round(after),
        reduceDemand: round(before - after),
        reduceDemandRate: round(rate, 4),
        saveAmount: saved && round(saved),
      }
    }),
  }
})
