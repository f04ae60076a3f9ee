import { commonParseValue, s2n } from '@/utils/number'

/** A figure of a device as text, counted in a unit that is so many `times` smaller. */
export function figure(value: unknown, { times = 1, decimals = 2 } = {}) {
  const number = s2n(value)
  return commonParseValue({ value: number && number * times, fixed: decimals })
}
