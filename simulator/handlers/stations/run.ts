import { groups } from '@/services/endpoints/groups'
import type { ParkEnergySummary } from '@/services/endpoints/monitoring.records'
import { failure } from '../../http/answers'
import type { Call } from '../../http/call'
import { figure, round } from '../../http/figures'
import { serve } from '../../http/routes'
import { type Span, type SpanKind, spanAgo, wholeSpans } from '../../world/calendar'
import { type Clock, HOUR, MINUTE, momentAt, startOf, timeText } from '../../world/clock'
import type { Meter } from '../../world/energy'
import { percent } from '../../world/tags'
import { periodNames, periods, tariffHours } from '../../world/tariffs'
import { curveOf } from './curves'

const { run, stationV3Run } = groups['3.0']

serve(run.basicData, ({ world: { clock, energy }, station }) => {
  const { systems } = station('stationId')
  const summary = (kind: SpanKind): ParkEnergySummary => {
    const read = (tag: string) => figure(tag, energy.stationTag(tag, systems, spanAgo(clock, kind)))
    return { totalEp: read('epTotal'), ep: read('ep'), selfUseE: read('selfUseE') }
  }
  return { todayEpData: summary('day'), thisMonthData: summary('month'), thisYearData: summary('year') }
})

const SLOT = 5 * MINUTE

serve(run.powerCurve, ({ world: { clock, energy }, station }) => {
  const { place, systems } = station('stationId')
  const midnight = startOf(clock.today())
  const count = Math.floor((clock.now() - midnight) / SLOT)
  const slots = Array.from({ length: count }, (_, index) => ({
    from: midnight + index * SLOT,
    to: midnight + (index + 1) * SLOT,
  }))
  /** W at the end of each slot. The site uses all that it has, and the grid gives what its sun and storage lack. */
  const powers = slots.map((slot) => {
    const power = (meter: Meter) => (1000 * HOUR * energy.read(meter, systems, slot)) / SLOT
    const [sun, discharge] = [power('generation'), power('discharge')]
    const own = sun + discharge - power('charge')
    const load = Math.max(power('consumption'), own)
    return { dateTime: timeText(slot.to), grid: load - own, sun, discharge, load }
  })
  const curve = (tag: string, source: 'grid' | 'sun' | 'discharge' | 'load') => ({
    tag,
    curves: powers.map(({ dateTime, [source]: value }) => ({ dateTime, value: round(value) })),
  })
  return {
    stationCurveData: {
      epPowerCurveInfo: curve('ep', 'grid'),
      generatePowerCurveInfo: curve('eTotal', 'sun'),
      storagePowerInfo: curve('enDischargeTotal', 'discharge'),
      loadPowerCurveInfo: curve('epTotal', 'load'),
      pricePeriodList: tariffHours(place)(clock.today()).map(({ from, to, period }) => ({
        startTime: timeText(midnight + from * HOUR),
        endTime: timeText(midnight + to * HOUR),
        periodType: periodNames[period],
      })),
    },
  }
})

const kinds: readonly string[] = ['day', 'month', 'year'] satisfies SpanKind[]
const isKind = (text: string): text is SpanKind => kinds.includes(text)

/** The days, months or years from `startTime` to `endTime`, the present one up to now; both times also written short: "2026-05". */
function spansOf({ text }: Call, clock: Clock): Span[] {
  const kind = text('timeType')
  if (!isKind(kind)) throw failure('A0421', '时间类型错误')
  const momentOf = (time: string) => momentAt(`${`${time}-01-01`.slice(0, 10)} 00:00:00`)
  return wholeSpans(clock, kind, { from: momentOf(text('startTime')), to: momentOf(text('endTime')) }, clock.now())
}

serve(run.electricity, (call) => {
  const { systems } = call.station('stationId')
  const spans = spansOf(call, call.world.clock)
  return {
    epList: curveOf(call.world, 'ep', systems, spans),
    selfUseEList: curveOf(call.world, 'selfUseE', systems, spans),
  }
})

serve(stationV3Run.electricityPeriod, (call) => {
  const { systems } = call.station('id')
  const { energy, clock } = call.world
  const spans = spansOf(call, clock)
  const read = (meter: 'consumption' | 'selfUse', period?: (typeof periods)[number]) =>
    spans.reduce((sum, span) => sum + energy.read(meter, systems, span, period), 0)
  const whole = read('consumption')
  return {
    periodDataList: periods.flatMap((period) => {
      const used = read('consumption', period)
      if (used === 0) return []
      const ownSun = read('selfUse', period)
      const part = (ep: number, all: number) => ({ ep: round(ep), proportion: round(percent(ep, all)) })
      return {
        periodType: period,
        totalEpData: part(used, whole),
        selfUseEData: part(ownSun, used),
        epData: part(used - ownSun, used),
      }
    }),
  }
})
