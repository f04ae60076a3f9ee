import { MISSING } from '@/utils/number'

/** The part of an inverter's rated power that it can give as reactive power, and for how long each day. */
export const REACTIVE_LIMIT = 0.3
export const DAILY_HOURS = 8

/** Days of a month on which inverters help. */
const DAYS = 28

/** Below it the grid asks for a penalty. */
const REQUIRED_FACTOR = 0.9

/** What was typed or sent, in fixed decimals: an empty text counts as 0. */
export function figure(value: unknown, decimals = 2): string {
  const number = value === undefined ? Number.NaN : Number(value)
  return Number.isFinite(number) ? number.toFixed(decimals) : MISSING
}

export interface Inverters {
  count: string
  /** kW of one of them */
  ratedPower: string
  /** Which part of their reactive power reaches the gate. */
  coefficient: string
}

/** The most reactive energy that inverters can compensate in a day, in kVarh. */
export const dailyCompensation = ({ count, ratedPower, coefficient }: Inverters) =>
  figure(Number(count) * Number(ratedPower) * REACTIVE_LIMIT * DAILY_HOURS * Number(coefficient))

/** The power factor of a month in which inverters had compensated so much each day. They stop when nothing is left to do. */
export function improvedFactor(consumed: unknown, reactive: unknown, compensation: string): string {
  if (consumed !== undefined && Number(consumed) === 0) return '0'
  const left = Math.max(0, Number(reactive) - DAYS * Number(compensation))
  return figure(consumed === undefined ? undefined : Number(consumed) / Math.hypot(Number(consumed), left))
}

export const effectOf = (factor: string) =>
  Number(factor) > REQUIRED_FACTOR ? '有望可以通过功率因数优化工具，避免罚款' : '有望可以通过功率因数优化工具减少罚款'

/** What can be typed into the fields. */
export const isCount = (text: string) => /^\d*$/.test(text) && Number(text) < 100_000
export const isPower = (text: string) => /^\d*$/.test(text)
export const isCoefficient = (text: string) => /^(0(\.\d?)?|1(\.0)?)?$/.test(text)
