import type { InvestRewardItem } from '@/services/endpoints/profit.records'

/** Why a station's return can't be told, if so. */
export type Obstacle = 'construction' | 'noCosts' | 'unclear'

const isKnown = (value: unknown): value is number => typeof value === 'number' && !Number.isNaN(value)

export function obstacleOf(station: InvestRewardItem): Obstacle | undefined {
  const { isAllSystemInService, totalCost, investRewardsRate, estimatedPaybackYears, remainingPaybackYears } = station
  if (!isAllSystemInService) return 'construction'
  if (!isKnown(totalCost)) return 'noCosts'
  const isClear = isKnown(investRewardsRate) && investRewardsRate >= 0 && isKnown(remainingPaybackYears)
  return isClear && !(Number(estimatedPaybackYears) < 0) ? undefined : 'unclear'
}

export const isPaidBack = ({ investRewardsRate }: InvestRewardItem) => Number(investRewardsRate) >= 1

/** Percent; none where the platform says nothing of how long it takes. */
export const progressOf = ({ investRewardsRate, estimatedPaybackYears }: InvestRewardItem) =>
  Number(estimatedPaybackYears) >= 0 ? 100 * Number(investRewardsRate) : undefined
