/** What the user's stations brought in all, and in one month. */
export interface ReturnSummary {
  /** 元 */
  profitTotal?: number | null
  currMonthProfitTotal?: number | null
  /** kWh */
  eTotal?: number | null
  currMonthETotal?: number | null
}

/** What a station brought in one month. */
export interface StationMonthReturn {
  stationId: string | number
  stationName?: string | null
  location?: { firstLevelName?: string | null; secondLevelName?: string | null } | null
  /** 元 */
  profitTotal?: number | null
  /** 元/kWh */
  weightedEPrice?: number | null
  /** kWh */
  eTotal?: number | null
  /** Full-power hours of an average day. */
  dailyEquivalentHours?: number | null
}
