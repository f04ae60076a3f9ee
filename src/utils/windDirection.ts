import { MISSING } from './number'

/** Each direction begins above its angle. */
const directions = [
  [337.5, '北'],
  [292.5, '西北'],
  [247.5, '西'],
  [202.5, '西南'],
  [157.5, '南'],
  [112.5, '东南'],
  [67.5, '东'],
  [22.5, '东北'],
] as const

export function windDirection(value: unknown): string {
  const degrees = Number.parseFloat(String(value))
  if (Number.isNaN(degrees)) return MISSING
  return directions.find(([above]) => degrees > above)?.[1] ?? '北'
}
