import type { QueryOrder } from '@/services/endpoints/paging'

interface Sorting {
  label: string
  orders: readonly QueryOrder[]
}

const by = (column: string, asc: boolean) => [{ column, asc }]

/** The orders of the list, as the user chooses among them. */
export const sortings = {
  investRewardsRateDesc: { label: '回本进度从高到低', orders: by('InvestRewardsRate', false) },
  investRewardsRateAsc: { label: '回本进度从低到高', orders: by('InvestRewardsRate', true) },
  productionTimeAsc: { label: '建站时间正序', orders: by('ProductionTime', true) },
  productionTimeDesc: { label: '建站时间倒序', orders: by('ProductionTime', false) },
} satisfies Record<string, Sorting>

export type SortType = keyof typeof sortings
