import { amountOf, costKinds } from '@/components/bill/cost/items'
import type { CostItem, InvestRewardsSummary } from '@/services/endpoints/profit.records'
import type { Figure } from '@/utils/convert'
import { s2n, withDecimals } from '@/utils/number'

/** Why nothing can be said of a station's return, if so. */
export type Obstacle = 'construction' | 'noCosts' | 'unclear'

export const hasCosts = ({ totalCost }: InvestRewardsSummary) => totalCost !== null && totalCost !== undefined

export function obstacleOf(summary: InvestRewardsSummary): Obstacle | undefined {
  if (!summary.isAllSystemInService) return 'construction'
  if (!hasCosts(summary)) return 'noCosts'
  return (summary.estimatedPaybackDays ?? -1) < 0 ? 'unclear' : undefined
}

export const isPaidBack = ({ investRewardsRate }: InvestRewardsSummary) => (investRewardsRate ?? 0) > 1

/** Days in years. */
export function yearsOf(days?: number | null): Figure {
  const known = days === null ? 0 : s2n(days)
  return [withDecimals(known && known / 365), '年']
}

/** A line for each cost. */
export const costLines = (items: readonly CostItem[] | undefined, write: (amount: unknown) => string) =>
  costKinds.map(({ code, name }) => `${name}：${write(amountOf(items, code))}`).join('\n')
