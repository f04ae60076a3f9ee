import type { ParkEnergySummary } from '@/services/endpoints/monitoring.records'
import { s2n } from '@/utils/number'

/** How much of the use came from the grid and, what is left of 100 %, from the own sun. */
export function sharesOf({ totalEp, ep }: ParkEnergySummary): { grid?: string; sun?: string } {
  const total = s2n(totalEp?.value)
  const taken = s2n(ep?.value)
  if (!total || taken === undefined) return {}
  const grid = ((100 * taken) / total).toFixed(2)
  return { grid, sun: (100 - Number(grid)).toFixed(2) }
}
