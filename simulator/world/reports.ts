import { type Span, spanAround } from './calendar'
import { dayOf } from './clock'
import { dailyHours, profitPerKWh, rank } from './rankings'
import type { Station } from './stations'
import { percent } from './tags'
import type { World } from './world'

const change = (value: number, before: number) => (before > 0 ? percent(value - before, before) : undefined)

/** What a month that is over brought: its sums are those of the stations, its best those of the rankings. */
export function monthlyReport(
  world: Pick<World, 'clock' | 'energy' | 'cleanings'>,
  stations: readonly Station[],
  month: Span,
) {
  const { energy, cleanings } = world
  const systems = stations.flatMap((station) => station.systems)
  const last = spanAround(dayOf(month.from) - 1, 'month')
  const sums = (span: Span) => ({
    generation: energy.read('generation', systems, span),
    profit: energy.tag('profitTotalPVTenant', systems, span),
  })
  const [present, before] = [sums(month), sums(last)]
  const pv = systems.filter(({ type }) => type === 'DistributedPV')
  const best = (figure: typeof dailyHours) => rank(world, pv, (system) => [system], figure, month).slice(0, 3)
  return {
    month,
    ...present,
    /** Percent more than in the month before. */
    change: {
      generation: change(present.generation, before.generation),
      profit: change(present.profit, before.profit),
    },
    byStation: stations.map((station) => ({
      station,
      generation: energy.read('generation', station.systems, month),
      profit: energy.tag('profitTotalPVTenant', station.systems, month),
    })),
    newSystems: systems.filter(({ since }) => since >= month.from && since < month.to),
    bestByProfit: best(profitPerKWh),
    bestByHours: best(dailyHours),
    cleaned: stations.filter((station) =>
      cleanings.of(station).some(({ day }) => day >= dayOf(month.from) && day < dayOf(month.to)),
    ),
  }
}
