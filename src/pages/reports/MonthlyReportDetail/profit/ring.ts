import { s2n, shareOf } from '@/utils/number'

/** A piece of a ring in turns, clockwise from the top. */
export interface RingPart {
  start: number
  end: number
}

/** Drawn with round ends, this is a dot. */
const SHORTEST = 0.001

/** What is used on site and what goes to the grid, as shares of the whole; halves until both are known. */
export function splitWhole(selfUse: unknown, whole: unknown): [selfUse: number, grid: number] {
  const [part, total] = [s2n(selfUse), s2n(whole)]
  if (part === undefined || !total) return [0.5, 0.5]
  const share = shareOf(part, total)
  return [share, 1 - share]
}

/** The parts of a ring, each with the gap that follows it; a share of 0 has none. */
export function calculatePartAngles(shares: readonly number[], gap: number): RingPart[] {
  let start = 0
  return shares.flatMap((share) => {
    if (share === 0) return []
    const part = { start, end: start + Math.max(share - gap, SHORTEST) }
    start += share
    return part
  })
}

/** A part as an SVG path in a square box. It goes there and back, so that it encloses nothing. */
export function calculatePath({ start, end }: RingPart, box: number, radius: number): string {
  const point = (position: number) => {
    const angle = 2 * Math.PI * position - Math.PI / 2
    return `${box / 2 + radius * Math.cos(angle)} ${box / 2 + radius * Math.sin(angle)}`
  }
  const large = end - start <= 0.5 ? 0 : 1
  const arc = (sweep: number, to: number) => `A ${radius} ${radius} 0 ${large} ${sweep} ${point(to)}`
  return `M ${point(start)} ${arc(1, end)} ${arc(0, start)}`
}
