import { groups } from '@/services/endpoints/groups'
import { failure } from '../../http/answers'
import type { Call } from '../../http/call'
import { round } from '../../http/figures'
import { pageOf, valueFor } from '../../http/paging'
import { serve } from '../../http/routes'
import { spanAround, wholeSpans } from '../../world/calendar'
import { dateText, dayOf, momentAt, monthText } from '../../world/clock'
import { gatesOf, isRegulated } from '../../world/gates'
import { siteAt } from '../../world/stations'
import { verdictOn } from '../devices/pfV3'

const { powerFactor } = groups['3.0']

const monthAt = (month: string) => spanAround(dayOf(momentAt(`${month}-01 00:00:00`)), 'month')

function gatesAt({ stations }: Call, stationId: string) {
  const site = siteAt(stations, stationId)
  if (!site) throw failure('A0404', '电站不存在')
  return gatesOf(site.station)
}

function gateAt(call: Call, stationId: string, id: string) {
  const gate = gatesAt(call, stationId).find((one) => one.id === id)
  if (!gate) throw failure('A0404', '关口不存在')
  return gate
}

serve(powerFactor.powerFactorMonthGridNodesV2, (call) => {
  monthAt(call.text('startMonth'))
  monthAt(call.text('endMonth'))
  return { dataList: gatesAt(call, call.text('stationId')).map(({ id, name }) => ({ id, name })) }
})

serve(powerFactor.powerFactorMonthDetail, (call) =>
  verdictOn(gateAt(call, call.text('stationId'), call.text('nodeId')), monthAt(call.text('month')), call),
)

/** The days of a single month, or the months of a longer time, up to yesterday. */
function partsOf({ world }: Call, first: string, last: string) {
  const isMonth = first === last
  const range = { from: monthAt(first).from, to: monthAt(last).to - 1 }
  const write = isMonth ? dateText : monthText
  return wholeSpans(world.clock, isMonth ? 'day' : 'month', range).map((span) => ({
    span,
    time: write(dayOf(span.from)),
  }))
}

serve(powerFactor.powerFactorMonthStationGridCurveV2, (call) => {
  const gate = gateAt(call, call.text('stationId'), call.text('gridNodeId'))
  const points = partsOf(call, call.text('startMonthTime'), call.text('endMonthTime')).map(({ span, time }) => ({
    time,
    reading: call.world.gates.read(gate, span),
  }))
  return {
    pfList: points.map(({ time, reading }) => ({ time, value: reading?.powerFactor ?? null })),
    pfBeforeList: isRegulated(gate.station)
      ? points.map(({ time, reading }) => ({ time, value: reading?.before?.powerFactor ?? null }))
      : [],
  }
})

serve(powerFactor.powerFactorhistoryMonthPage, (call) => {
  const gate = gateAt(call, call.text('stationId'), call.text('nodeId'))
  if (!isRegulated(gate.station)) return { dataList: [], total: 0, globalMessage: '逆变器未参与功率因数改善' }
  const first = String(valueFor(call.page, 'startMonth'))
  const last = String(valueFor(call.page, 'endMonth'))
  const rows = partsOf(call, first, last).map(({ span, time }) => {
    const reading = call.world.gates.read(gate, span)
    if (!reading) return { month: time }
    return {
      month: time,
      generateReactiveTotal: reading.before && round(reading.before.reactive - reading.reactive),
      pfBefore: reading.before?.powerFactor,
      pf: reading.powerFactor,
    }
  })
  return pageOf(rows.reverse(), call.page)
})
