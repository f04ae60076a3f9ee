import { MISSING } from '@/utils/number'

/** A share of 1 as a percentage. */
export const toPercent = (share: unknown) => (typeof share === 'number' ? `${(100 * share).toFixed(2)}%` : MISSING)
