import type { Span } from './calendar'
import { HOUR } from './clock'
import type { Energy } from './energy'
import { inTurn } from './random'
import { capacityOf, type Station } from './stations'

/** The highest power that a site took from the grid in a month, and what it would have been without the sun. */
export interface Peak {
  /** kW */
  before: number
  after: number
  /** The part by which it is lower. */
  rate: number
  /** 元 for each kW of a month; some sites have not told theirs. */
  price?: number
  /** 元 */
  saved?: number
}

const PRICE = 40

/** Sites pay for their highest quarter of an hour; the hours between the working day's two halves tell it well enough. */
const HOURS = [9, 10, 11, 14, 15, 16]

/** It looks at every hour of the month: ask for the rows that are shown, not for all stations. */
export function highestLoad(energy: Energy, station: Station, month: Span) {
  let [before, after] = [0, 0]
  for (let midnight = month.from; midnight < month.to; midnight += 24 * HOUR)
    for (const hour of HOURS) {
      const span = { from: midnight + hour * HOUR, to: midnight + (hour + 1) * HOUR }
      if (span.to > month.to) break
      const used = energy.consumption([station], span)
      before = Math.max(before, used)
      after = Math.max(after, used - energy.read('selfUse', station.systems, span))
    }
  return { before, after }
}

/** 元 for each kW of the highest load. */
export const loadPrice = ({ index }: Station) => (index % 9 === 4 ? undefined : PRICE)

/** 元 for each kVA of the transformers, for sites that pay for these. */
export const TRANSFORMER_PRICE = 30

/** How much of its transformers a site uses at most. */
const USED = [0.6, 0.88, 0.68, 0.8]

/** kVA of all transformers of a site. */
export const transformersOf = ({ consumption, index }: Station) =>
  50 * Math.ceil(consumption / inTurn(USED, index) / 800)

export function peakOf(energy: Energy, station: Station, month: Span): Peak | undefined {
  if (capacityOf(station.systems, 'DistributedPV') === 0) return undefined
  const { before, after } = highestLoad(energy, station, month)
  if (before === 0) return undefined
  const price = loadPrice(station)
  return { before, after, rate: (before - after) / before, price, saved: price && price * (before - after) }
}
