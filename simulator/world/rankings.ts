import type { Span } from './calendar'
import { type Clock, DAY, startOf } from './clock'
import type { Energy } from './energy'
import type { System } from './stations'

type Figure = (energy: Energy, systems: readonly System[], span: Span) => number

const output = (energy: Energy, systems: readonly System[], span: Span) =>
  energy.read('generation', systems, span) + energy.read('discharge', systems, span)

/** 元 for each kWh that was made or given back. */
export const profitPerKWh: Figure = (energy, systems, span) => {
  const given = output(energy, systems, span)
  return given && energy.tag('profitTotalTenant', systems, span) / given
}

/** Full-power hours or full cycles of a day, since the systems run. */
export const dailyHours: Figure = (energy, systems, span) => {
  const possible = systems.reduce((sum, { capacity, since }) => {
    return sum + (capacity * Math.max(0, span.to - Math.max(span.from, since))) / DAY
  }, 0)
  return possible && output(energy, systems, span) / possible
}

export interface Ranked<Subject> {
  subject: Subject
  /** 1 is the best. */
  place: number
  value: number
}

/** Ranks systems, or stations, by a figure of a month, as far as its days are over. Who has none is not ranked. */
export function rank<Subject>(
  { clock, energy }: { clock: Clock; energy: Energy },
  subjects: readonly Subject[],
  systemsOf: (subject: Subject) => readonly System[],
  figure: Figure,
  month: Span,
): Ranked<Subject>[] {
  const span = { from: month.from, to: Math.min(month.to, startOf(clock.today())) }
  return subjects
    .map((subject) => ({ subject, value: figure(energy, systemsOf(subject), span) }))
    .filter(({ value }) => value !== 0)
    .sort((one, other) => other.value - one.value)
    .map((ranked, index) => ({ ...ranked, place: index + 1 }))
}
