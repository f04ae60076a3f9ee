import { groups } from '@/services/endpoints/groups'
import type { Ranking } from '@/services/endpoints/home.records'
import type { Call } from '../../http/call'
import { round } from '../../http/figures'
import { pageOf, valueFor } from '../../http/paging'
import { serve } from '../../http/routes'
import type { Span } from '../../world/calendar'
import { DAY, dayAt, startOf } from '../../world/clock'
import type { System } from '../../world/stations'

const { scoreRank } = groups['3.0']

/** Ranks the systems of one type by a figure of a month, the best first. */
function rank({ page, world, stations }: Call, figureOf: (system: System, span: Span) => number): Ranking {
  const [year = 0, month = 0] = String(valueFor(page, 'month')).split('-').map(Number)
  const span = {
    from: startOf(dayAt(year, month)),
    to: Math.min(world.clock.now(), startOf(dayAt(year, month + 1))),
  }
  const entries = stations
    .flatMap(({ systems }) => systems)
    .filter(({ type, since }) => type === valueFor(page, 'systemType') && since < span.to)
    .map((system) => ({ system, value: figureOf(system, span) }))
    // In the first night of a month nobody has won anything yet.
    .filter(({ value }) => value !== 0)
    .sort((one, other) => other.value - one.value)
    .map(({ system, value }) => ({
      stationId: system.station.id,
      stationName: system.station.name,
      systemId: system.id,
      systemName: system.name,
      value: round(value),
    }))
  return pageOf(entries, page)
}

/** 元 for each kWh that was made or given back. */
serve(scoreRank.profitRanking, (call) =>
  rank(call, (system, span) => {
    const { energy } = call.world
    const output = energy.read('generation', [system], span) + energy.read('discharge', [system], span)
    return output && energy.tag('profitTotalTenant', [system], span) / output
  }),
)

/** Full-power hours or full cycles a day. */
serve(scoreRank.electricityRanking, (call) =>
  rank(call, (system, { from, to }) => {
    const { energy } = call.world
    const span = { from: Math.max(from, system.since), to }
    const output = energy.read('generation', [system], span) + energy.read('discharge', [system], span)
    return output / system.capacity / Math.max(1, (to - span.from) / DAY)
  }),
)
