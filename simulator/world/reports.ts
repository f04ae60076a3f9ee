import { type Span, spanAround, wholeSpans } from './calendar'
import { DAY, dayOf, type Moment } from './clock'
import { WEAK_STRING } from './incidents'
import { dailyHours, profitPerKWh, rank } from './rankings'
import { pvOf, type Station, type System } from './stations'
import { percent } from './tags'
import type { World } from './world'

/** From the first day on the roof to the grid. */
const BUILDING = 90 * DAY

/** Percent of its electricity that a site ought to use itself. */
const USUAL_SELF_USE = 70

const change = (value: number, before = 0) => (before > 0 ? percent(value - before, before) : undefined)

/** The months that have a report, the newest first: those that are over, since the first system runs. */
export function reportedMonths({ clock }: Pick<World, 'clock'>, systems: readonly System[]): Span[] {
  const first = Math.min(...systems.map(({ since }) => since))
  const present = spanAround(clock.today(), 'month')
  return first < present.from ? wholeSpans(clock, 'month', { from: first, to: present.from - DAY }).reverse() : []
}

/** What a month that is over brought: its sums are those of the stations, its best those of the rankings. */
export function monthlyReport(world: Pick<World, 'clock' | 'energy'>, stations: readonly Station[], month: Span) {
  const { energy } = world
  const systems = stations.flatMap((station) => station.systems)
  const sums = (span: Span) => ({
    generation: energy.read('generation', systems, span),
    profit: energy.tag('profitTotalPVTenant', systems, span),
  })
  const months = [month]
  while (months.length <= 12) months.unshift(spanAround(dayOf((months[0] ?? month).from) - 1, 'month'))
  const trend = months.map((span) => ({ month: span, ...sums(span) }))
  const [present, last, lastYear] = [sums(month), trend.at(-2), trend[0]]
  const best = (figure: typeof dailyHours) =>
    rank(world, stations, ({ systems }) => pvOf(systems), figure, month).slice(0, 3)
  return {
    ...present,
    /** Percent more than in the month before, and than a year before. */
    change: {
      generation: change(present.generation, last?.generation),
      profit: change(present.profit, last?.profit),
    },
    yearlyChange: {
      generation: change(present.generation, lastYear?.generation),
      profit: change(present.profit, lastYear?.profit),
    },
    /** The twelve months up to this one. */
    trend: trend.slice(1),
    bestByProfit: best(profitPerKWh),
    bestByHours: best(dailyHours),
  }
}

const begun = ({ connected }: System) => connected - BUILDING

/** How many stations entered each stage in a month, and how many stood in it at the end; their first systems tell. */
export function portfolio(stations: readonly Station[], { from, to }: Span) {
  const firsts = stations.flatMap(({ systems: [first] }) => first ?? [])
  const count = (begins: (system: System) => Moment, ends: (system: System) => Moment) => ({
    entered: firsts.filter((system) => begins(system) >= from && begins(system) < to).length,
    standing: firsts.filter((system) => begins(system) < to && ends(system) >= to).length,
  })
  return {
    building: count(begun, ({ connected }) => connected),
    adjusting: count(
      ({ connected }) => connected,
      ({ since }) => since,
    ),
    inService: count(
      ({ since }) => since,
      () => to,
    ),
  }
}

/** What could have been better at the stations in a month that is over. */
export function findings(
  { energy, cleanings, gates, incidents }: Pick<World, 'energy' | 'cleanings' | 'gates' | 'incidents'>,
  stations: readonly Station[],
  month: Span,
) {
  const running = stations.filter(({ systems }) => pvOf(systems).some(({ since }) => since < month.to))
  const weak = [...incidents.since(month.from, month.to)].filter(
    ({ name, start }) => name === WEAK_STRING && start < month.to,
  )
  return {
    dusty: running.flatMap((station) => {
      const due = cleanings.overdueAt(station, dayOf(month.to))
      return due === undefined ? [] : { station, due }
    }),
    weakStrings: running.flatMap((station) => {
      const incidentsHere = weak.filter(({ system }) => system.station === station)
      return incidentsHere.length ? { station, incidents: incidentsHere } : []
    }),
    lowSelfUse: running.flatMap((station) => {
      const rate = energy.tag('selfUseRate', station.systems, month)
      return rate > 0 && rate < USUAL_SELF_USE ? { station, rate } : []
    }),
    atRisk: gates.groups(running, month).risk.map((station) => ({
      station,
      powerFactor: gates.worst(station, month)?.powerFactor,
    })),
  }
}
