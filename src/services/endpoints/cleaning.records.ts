/** What dust costs a station, and what cleaning its modules brings. */
export interface CleanAnalysis {
  stationName?: string
  /** "near_clean" until the recommended day. */
  cleanRecommendCycleCode?: string
  latestCleanDate?: string | null
  /** 元 */
  latestCleanCost?: number | null
  /** 元 won back up to yesterday. */
  latestCleanTotalBenefit?: number | null
  latestCleanPaybackDays?: number | null
  nextCleanRecommendDate?: string | null
  /** Until then. */
  nextCleanRecommendDays?: number | null
  /** 元 */
  nextCleanCost?: number | null
  nextCleanPaybackDays?: number | null
}

export interface CleanHistoryRecord {
  startDate?: string | null
  /** The same for a cleaning of one day. */
  endDate?: string | null
  /** 元 won back. */
  cleanTotalBenefit?: number | null
}
