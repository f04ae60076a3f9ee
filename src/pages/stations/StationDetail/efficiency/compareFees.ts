import { s2n } from '@/utils/number'

/** The cheaper of the two ways to pay, and what it saves; nothing while a fee is missing. */
export function compareFees(demandFee?: number | null, capacityFee?: number | null) {
  const [byDemand, byCapacity] = [s2n(demandFee), s2n(capacityFee)]
  if (byDemand === undefined || byCapacity === undefined) return undefined
  return { best: byDemand < byCapacity ? 'demand' : 'capacity', saved: Math.abs(byDemand - byCapacity) }
}
