import { s2n } from '@/utils/number'

export interface PowerPoint {
  value?: number | string | null
}

/** A day has so many steps of five minutes. */
const STEPS = 288

/** The points of a day as paths: a line that breaks where a value is missing, and the area down to 0. */
export function dayCurve(points: readonly PowerPoint[] | null | undefined, width: number, height: number) {
  const values = (points ?? []).map((point) => s2n(point?.value))
  const known = values.filter((value) => value !== undefined)
  const bottom = Math.min(0, ...known)
  const range = Math.max(0, ...known) - bottom || 1
  const x = (step: number) => round((step * width) / STEPS)
  // The line is 1 wide.
  const y = (value: number) => round(0.5 + ((height - 1) * (bottom + range - value)) / range)

  const parts: string[][] = []
  values.forEach((value, step) => {
    if (value === undefined) return
    if (step === 0 || values[step - 1] === undefined) parts.push([])
    parts.at(-1)?.push(`${x(step)} ${y(value)}`)
  })
  const floor = y(0)
  const xOf = (point = '') => point.split(' ')[0]
  return {
    line: parts.map((part) => `M${part.join('L')}`).join(''),
    area: parts.map((part) => `M${xOf(part[0])} ${floor}L${part.join('L')}L${xOf(part.at(-1))} ${floor}z`).join(''),
  }
}

const round = (length: number) => Math.round(100 * length) / 100
