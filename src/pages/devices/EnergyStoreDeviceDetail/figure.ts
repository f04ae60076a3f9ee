import { s2n, withDecimals } from '@/utils/number'

/** A figure of a device as text, counted in a unit that is so many `times` smaller. */
export function figure(value: unknown, { times = 1, decimals = 2 } = {}) {
  const number = s2n(value)
  return withDecimals(number && number * times, decimals)
}
