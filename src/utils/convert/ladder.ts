import { MISSING, s2n } from '../number'

/** Text and unit. */
export type Figure = [text: string, unit: string]

export interface UnitValue {
  /** A number only where the figure is not rounded. */
  value: string | number
  unit: string
}

type Write = (value: number, decimals: number) => string

interface Ladder {
  unit: string
  /** Unit of a missing figure, where it is another one. */
  missingUnit?: string
  /** The largest first: from `from` on the figure is divided by `divisor` and counted in `unit`. */
  steps?: readonly (readonly [from: number, divisor: number, unit: string])[]
  /** Compare the size, so that negative figures climb as well. */
  bySize?: boolean
  write?: Write
}

const fixed: Write = (value, decimals) => value.toFixed(decimals)

export function roundHalfUp(value: number, decimals: number): number {
  return Math.round(value * 10 ** decimals) / 10 ** decimals
}

/** A converter that counts a figure in the largest unit that it reaches. */
export function ladder({ unit, missingUnit = unit, steps = [], bySize = false, write = fixed }: Ladder) {
  return (value: unknown, decimals = 2): Figure => {
    const number = s2n(value)
    if (number === undefined) return [MISSING, missingUnit]
    const compared = bySize ? Math.abs(number) : number
    for (const [from, divisor, larger] of steps) {
      if (compared >= from) return [write(number / divisor, decimals), larger]
    }
    return [write(number, decimals), unit]
  }
}

/** The same converter, its answer as a record. */
export function asUnitValue<Input extends unknown[]>(convert: (...input: Input) => Figure) {
  return (...input: Input): UnitValue => {
    const [value, unit] = convert(...input)
    return { value, unit }
  }
}
