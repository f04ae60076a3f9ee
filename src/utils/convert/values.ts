import { system } from '@/platform/system'
import { MISSING } from '../number'
import type { UnitValue } from './ladder'

export const isIos = system() === 'ios'

const withoutValue: unknown[] = [undefined, false, '', 'NaN', 'undefined', 'false']

export function valueConvert<Value>(value: Value): Value | string {
  return withoutValue.includes(value) || Number.isNaN(value) ? MISSING : value
}

export function valueFixedConvert<Value>(value: Value, decimals = 2): Value | string {
  if (value === null) return MISSING
  return typeof value === 'number' && !Number.isNaN(value) ? value.toFixed(decimals) : valueConvert(value)
}

export function nullValueConvert(value: unknown): number {
  return typeof value === 'number' && !Number.isNaN(value) ? value : 0
}

export function emptyConvert<Value, Fallback = string>(value: Value, fallback?: Fallback) {
  return value || value === 0 ? value : (fallback ?? MISSING)
}

export function valueNumberConvert(value: unknown): number {
  if (typeof value === 'number') return value
  return value === MISSING ? 0 : Number.parseFloat(String(value))
}

/** Takes only a value that is a number from end to end. The empty text counts 0. */
export function fixed(value: unknown, decimals = 2, fallback: string = MISSING): string {
  const number = Number(String(value))
  return Number.isNaN(number) ? fallback : number.toFixed(decimals)
}

export function percentConvert(value: unknown): string {
  const percent = Number(value || 0)
  if (Number.isNaN(percent)) return MISSING
  return percent.toFixed(percent === 100 ? 0 : 2)
}

/** A share of 1 as a percentage. A text is one already. */
export function rateConvert(ratio: unknown, decimals = 1): UnitValue {
  const value = typeof ratio === 'number' ? ratio * 100 : ratio
  return { value: String(valueFixedConvert(value, decimals)), unit: '%' }
}

/** Rounds half up by the decimals as written: 1.005 gives 1.01. Called on the number: `toFixed.call(1.005, 2)`. */
export function toFixed(this: number, digits = 0): string {
  if (digits > 20 || digits < 0) throw new RangeError('toFixed() digits argument must be between 0 and 20')
  const value = Number(this)
  if (Number.isNaN(value) || value >= 1e21) return String(value)
  if (value < 0) return `-${toFixed.call(-value, digits)}`
  // Smaller numbers are written with an exponent.
  if (value < 1e-6) return value.toFixed(digits)
  const [whole, decimals = ''] = String(value).split('.')
  if (decimals.length > digits) return (Math.round(Number(`${value}e${digits}`)) / 10 ** digits).toFixed(digits)
  return digits ? `${whole}.${decimals.padEnd(digits, '0')}` : String(whole)
}

/** Cuts a coordinate. */
export function toFixedWithoutRounding(value: number, decimals: number): string {
  // Multiplied, some numbers come out a trace below the digits that they were written with.
  const shifted = Number((value * 10 ** decimals).toPrecision(15))
  return (Math.floor(shifted) / 10 ** decimals).toFixed(decimals)
}
