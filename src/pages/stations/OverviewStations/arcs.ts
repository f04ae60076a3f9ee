import type { ConstructionStatistics } from '@/services/endpoints/assets.records'

export const stateColors = { running: '#26CAC0', constructing: '#4D77E2', debugging: '#E4664A' } as const

type State = keyof typeof stateColors

/** Where the arc of a state begins and how long it is, in turns clockwise from twelve o'clock. */
export interface Arc {
  state: State
  from: number
  length: number
}

const states = Object.keys(stateColors) as State[]

const GAP = 0.02
/** Shorter ones could not be seen. */
const LEAST = 0.005

const sum = (shares: readonly number[]) => shares.reduce((total, share) => total + share, 0)

/** The ring of all stations by their share in each state; three equal arcs where there are none. */
export function arcsOf(statistics?: ConstructionStatistics | null): Arc[] {
  const told = states.map((state) => Math.max(0, Number(statistics?.[state]?.countPercent) || 0) / 100)
  const given = told.some((share) => share > 0) ? told : told.map(() => 1 / 3)
  const seen = given.map((share) => (share > 0 ? Math.max(share, GAP + LEAST) : 0))
  // What the smallest need to be seen is taken from the largest.
  const largest = seen.indexOf(Math.max(...seen))
  const shares = seen.map((share, index) => (index === largest ? share - (sum(seen) - sum(given)) : share))
  return states
    .map((state, index) => ({
      state,
      from: sum(shares.slice(0, index)),
      length: (shares[index] ?? 0) - GAP,
    }))
    .filter(({ length }) => length > 0)
}
