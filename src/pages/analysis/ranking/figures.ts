import { toFixed } from '@/utils/convert'
import { MISSING, s2n, withDecimals } from '@/utils/number'

/** 元 for a kWh are told apart by small fractions. */
export const writePrice = (value?: number | null) => withDecimals(value, 6)

/** Hours or cycles of a day. */
export function writeHours(value?: number | null) {
  const hours = s2n(value)
  return hours === undefined ? MISSING : toFixed.call(hours, 1)
}
