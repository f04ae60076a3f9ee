/*
 * Shows the power factor at the grid gates of stations and what the inverters' reactive power does
 * for it. The app goes from the overview by risk to a page of stations, then to the gates of one
 * station, and with a gate's id to its verdict, curve and monthly history. Months arrive as text
 * and are turned into spans, and the readings come from the world's gates. Values from before the
 * improvement are given for regulated stations.
 */
import { groups } from '@/services/endpoints/groups'
import { failure } from '../../http/answers'
import type { Call } from '../../http/call'
import { round } from '../../http/figures'
import { pageOf, valueFor } from '../../http/paging'
import { serve } from '../../http/routes'
import { spanAround, wholeSpans } from '../../world/calendar'
import { dateText, dayOf, momentAt, monthText } from '../../world/clock'
import { gatesOf, isRegulated } from '../../world/gates'
import { type Station, siteAt } from '../../world/stations'
import { monthDetail, verdictOn } from '../devices/pfV3'

const { powerFactor } = groups['3.0']

/**
 * The month must be written as 2024-03; the first day is added to it to find the span.
 */
const monthAt = (month: string) => spanAround(dayOf(momentAt(`${month}-01 00:00:00`)), 'month')

function gatesAt({ stations }: Call, stationId: string) {
  const site = siteAt(stations, stationId)
  if (!site) throw failure('A0404', '电站不存在')
  return gatesOf(site.station)
}

function gateAt(call: Call, stationId: string, id: string) {
  // The gate is sought within the station, so the id of another station's gate fails even if it
  // exists.
  const gate = gatesAt(call, stationId).find((one) => one.id === id)
  if (!gate) throw failure('A0404', '关口不存在')
  return gate
}

/**
 * The ids go along with the counts, so that the app can ask the page below for just this group.
 */
const groupOf = (stations: readonly Station[]) => ({
  allStationCount: stations.length,
  adjustStationCount: stations.filter(isRegulated).length,
  stationIdList: stations.map(({ id }) => id),
})

serve(powerFactor.powerFactormonthGroupOverview, ({ world, stations, text }) => {
  const { risk, safe, unknown } = world.gates.groups(stations, monthAt(text('month')))
  return { riskCount: groupOf(risk), noRiskCount: groupOf(safe), noPfCount: groupOf(unknown) }
})

serve(powerFactor.powerFactorPage, (call) => {
  const { stationIdList, isFilterWhitelist } = call.params
  const month = call.text('monthTime')
  // No list means no restriction, whereas an empty list matches no station. That way a risk group
  // without members leads to an empty page and not to a full one.
  const wanted = Array.isArray(stationIdList) ? new Set(stationIdList.map(String)) : undefined
  // An empty whitelist filter lets both kinds through. Otherwise it must be a boolean, because it
  // is compared strictly: true keeps the regulated stations, false the others.
  const found = call.stations.filter(
    (station) =>
      (!wanted || wanted.has(station.id)) && (isFilterWhitelist === '' || isFilterWhitelist === isRegulated(station)),
  )
  const { dataList, ...rest } = pageOf(found, call.page)
  return {
    ...rest,
    dataList: dataList.map((station) => ({
      stationId: station.id,
      stationAliasName: station.name,
      isInWhitelist: isRegulated(station),
      ...monthDetail(call, station.id, month),
    })),
  }
})

serve(powerFactor.powerFactorMonthGridNodesV2, (call) => {
  monthAt(call.text('startMonth'))
  monthAt(call.text('endMonth'))
  // The months do not narrow the answer, which names the station's gates whatever time is asked
  // for.
  return { dataList: gatesAt(call, call.text('stationId')).map(({ id, name }) => ({ id, name })) }
})

serve(powerFactor.powerFactorMonthDetail, (call) =>
  verdictOn(gateAt(call, call.text('stationId'), call.text('nodeId')), monthAt(call.text('month')), call),
)

/** The days of a single month, or the months of a longer time, up to yesterday. */
function partsOf({ world }: Call, first: string, last: string) {
  // Equal months mean a single one: 2024-03 to 2024-03 gives days such as 2024-03-01, while
  // 2024-01 to 2024-03 gives the months 2024-01, 2024-02 and 2024-03, as far as they are over.
  const isMonth = first === last
  // The end of the last month is the start of the next; one less keeps that next month out of the
  // range.
  const range = { from: monthAt(first).from, to: monthAt(last).to - 1 }
  const write = isMonth ? dateText : monthText
  return wholeSpans(world.clock, isMonth ? 'day' : 'month', range).map((span) => ({
    span,
    time: write(dayOf(span.from)),
  }))
}

serve(powerFactor.powerFactorMonthStationGridCurveV2, (call) => {
  const gate = gateAt(call, call.text('stationId'), call.text('gridNodeId'))
  // Each span is read once and serves both curves, so their points share the same times.
  const points = partsOf(call, call.text('startMonthTime'), call.text('endMonthTime')).map(({ span, time }) => ({
    time,
    reading: call.world.gates.read(gate, span),
  }))
  // A time without a reading stays in the curve as null, which keeps the time axis complete.
  // Stations that are not regulated have no earlier state to compare with and get an empty second
  // curve.
  return {
    pfList: points.map(({ time, reading }) => ({ time, value: reading?.powerFactor ?? null })),
    pfBeforeList: isRegulated(gate.station)
      ? points.map(({ time, reading }) => ({ time, value: reading?.before?.powerFactor ?? null }))
      : [],
  }
})

serve(powerFactor.powerFactorhistoryMonthPage, (call) => {
  const gate = gateAt(call, call.text('stationId'), call.text('nodeId'))
  // A station that takes no part has no history; the message tells the app why the list is empty.
  if (!isRegulated(gate.station)) return { dataList: [], total: 0, globalMessage: '逆变器未参与功率因数改善' }
  // Here the months are part of the page's filters and not parameters of their own as in the curve
  // above.
  const first = String(valueFor(call.page, 'startMonth'))
  const last = String(valueFor(call.page, 'endMonth'))
  const rows = partsOf(call, first, last).map(({ span, time }) => {
    const reading = call.world.gates.read(gate, span)
    // A span without a reading keeps its row with the time alone.
    if (!reading) return { month: time }
    // What the inverters supplied is the reactive energy before less that after: 500 before and
    // 120 after make 380. Without a state before, this figure and the earlier factor are left out.
    return {
      month: time,
      generateReactiveTotal: reading.before && round(reading.before.reactive - reading.reactive),
      pfBefore: reading.before?.powerFactor,
      pf: reading.powerFactor,
    }
  })
  // The parts run from the oldest to the latest. They are turned round before the paging, so the
  // first page holds the latest.
  return pageOf(rows.reverse(), call.page)
})
