import { Colors } from '@/theme'
import { s2n } from '@/utils/number'

/** How a change in percent is told. */
export function changeOf(percent: unknown) {
  const change = s2n(percent)
  if (change === undefined) return undefined
  if (change === 0) return { way: '为', value: '0', color: Colors.blue }
  const value = `${Math.round(Math.abs(change))}%`
  return change > 0 ? { way: '上涨', value, color: '#F35A53' } : { way: '下降', value, color: '#00B1A1' }
}
