/*
 * Compares what stations generated with what was guaranteed to them, for the present month and the
 * present guarantee period. One interface version answers per system and the other per station,
 * and both share the same calculation. The app first asks for the scope, which names the stations
 * with a guarantee, then for the progress of chosen ids, and for one station or system for the
 * course by day and month. Spans, targets and sums come from the world's assessment.
 */
import { groups } from '@/services/endpoints/groups'
import type { Guarantee, GuaranteeScope } from '@/services/endpoints/guarantee.records'
import { failure } from '../../http/answers'
import type { Call } from '../../http/call'
import { round } from '../../http/figures'
import { serve } from '../../http/routes'
import { guaranteedSystems, type Progress } from '../../world/assessment'
import { wholeSpans } from '../../world/calendar'
import { dateText, dayOf, monthText, startOf, timeText } from '../../world/clock'
import type { Station, System } from '../../world/stations'

/**
 * The first answers for each system on its own, the second for the systems of a station together.
 */
const [ofSystems, ofStations] = [groups['3.0'].guarantee, groups['2.0'].guarantee]

const isGuaranteed = (station: Station) => guaranteedSystems(station).length > 0

function scopeOf({ world: { clock, assessment }, stations }: Call): GuaranteeScope {
  // The month ends at the start of the next one, so the difference is its full length. Today is
  // not counted as elapsed: on 10 April 9 of 30 days are over.
  const [first, end] = [dayOf(assessment.month.from), dayOf(assessment.month.to)]
  return {
    stationIds: stations.filter(isGuaranteed).map(({ id }) => id),
    elapsedDays: clock.today() - first,
    totalDays: end - first,
  }
}
serve(ofSystems.currMonthProgresses, scopeOf)
serve(ofStations.currMonthProgresses, scopeOf)

const askedFor = ({ stations, list }: Call) => {
  // The ids may arrive as numbers, while stations carry text. Ids without a guarantee are passed
  // over in silence.
  const ids = list('idList').map(String)
  return stations.filter((station) => isGuaranteed(station) && ids.includes(station.id))
}

/** A station whose systems began at different times follows the period of its first. */
const periodOf = ({ world: { assessment } }: Call, [first]: readonly System[]) =>
  first ? assessment.periodOf(first) : assessment.month

/**
 * The id and name may be those of a system or of a station; the systems given beside them decide
 * what is summed.
 */
function guaranteeOf(call: Call, { id, name }: { id: string; name: string }, systems: readonly System[]): Guarantee {
  const { assessment } = call.world
  const span = periodOf(call, systems)
  // Without a span the progress is that of the month, with one that of the guarantee period.
  const [month, period] = [assessment.progress(systems), assessment.progress(systems, span)]
  const energy = ({ generated, guaranteed }: Progress) => [round(generated), round(guaranteed)]
  const [monthActualE, monthGuaranteeE] = energy(month)
  const [periodActualE, periodGuaranteeE] = energy(period)
  // The end of the span already belongs to the next period, so its last day is the one before: a
  // period up to 1 July is shown as ending on 30 June.
  return {
    stationId: id,
    stationName: name,
    periodStartTime: timeText(span.from),
    periodEndTime: `${dateText(dayOf(span.to) - 1)} 00:00:00`,
    monthActualE,
    monthGuaranteeE,
    periodActualE,
    periodGuaranteeE,
    monthElapsedDays: month.elapsedDays,
    monthTotalDays: month.totalDays,
    periodElapsedDays: period.elapsedDays,
    periodTotalDays: period.totalDays,
  }
}

serve(ofSystems.currPeriodProgresses, (call) => {
  // Each system is passed as a group of one, so it follows its own period and not that of the
  // station's first system.
  const dataList = askedFor(call).map((station) => ({
    id: station.id,
    projectName: station.name,
    systemList: guaranteedSystems(station).map((system) => guaranteeOf(call, system, [system])),
  }))
  return { dataList, total: dataList.length }
})

serve(ofStations.currPeriodProgresses, (call) => {
  const dataList = askedFor(call).map((station) => ({
    id: station.id,
    ...guaranteeOf(call, station, guaranteedSystems(station)),
  }))
  return { dataList, total: dataList.length }
})

serve(ofSystems.periodsProgresses, (call) => {
  const { world, stations, text } = call
  const { clock, energy, assessment } = world
  const id = text('station_id')
  // The id may name a station, which brings in its guaranteed systems, or a single system, which
  // brings in that one.
  const systems = stations.flatMap((station) =>
    guaranteedSystems(station).filter((system) => station.id === id || system.id === id),
  )
  if (systems.length === 0) throw failure('A0404', '电站不存在')
  // 0 is the present period, the only one that is kept.
  if (text('year') !== '0') return {}

  // The earliest start of the systems cuts the days of the month, so a station that began on the
  // 12th shows no empty days before it.
  const since = Math.min(...systems.map((system) => system.since))
  const period = periodOf(call, systems)
  const today = startOf(clock.today())
  // The two lists differ in reach. The days follow the clock, while the months are given the end
  // of the period as their limit, so that months to come show their guarantee too. One less than
  // that end keeps the month after the period out.
  return {
    currentMonth: wholeSpans(clock, 'day', { ...assessment.month, from: Math.max(assessment.month.from, since) }).map(
      (day) => ({
        month: timeText(day.from),
        actualE: round(energy.read('generation', systems, day)),
        guaranteeE: round(energy.read('guaranteed', systems, day)),
        theoreticalE: round(energy.read('theoretical', systems, day)),
      }),
    ),
    currentPeriod: wholeSpans(clock, 'month', { ...period, to: period.to - 1 }, period.to).map((month) => {
      // A period may begin within a month. If it starts on 15 March, the first row is still named
      // March but sums from the 15th.
      const span = { ...month, from: Math.max(month.from, period.from) }
      const { generated, guaranteed } = assessment.progress(systems, span)
      // A month that begins today or later has no full day behind it, so its yield is null rather
      // than 0; the guarantee is known in advance and stays.
      return {
        month: monthText(dayOf(month.from)),
        actualE: span.from < today ? round(generated) : null,
        guaranteeE: round(guaranteed),
      }
    }),
  }
})
