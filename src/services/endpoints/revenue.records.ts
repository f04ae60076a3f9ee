/** What was used where it was made, in one period of the day's prices. */
export interface PeriodUse {
  /** One of `touPeriods`. */
  period: string
  value?: number | null
}

interface MonthRecord {
  /** "YYYY-MM-DD" */
  date: string
  periods?: PeriodUse[] | null
}

/** 元 */
export interface ProfitMonth extends MonthRecord {
  totalProfit?: number | null
  selfProfit?: number | null
  gridProfit?: number | null
}

/** kWh */
export interface EnergyMonth extends MonthRecord {
  totalE?: number | null
  selfE?: number | null
  gridE?: number | null
  /** Full-power hours. */
  monthEquivalentHours?: number | null
}

/** The months of a year in which a station ran. */
export interface MonthRevenueAnalysis {
  monthProfits?: ProfitMonth[]
  monthEs?: EnergyMonth[]
}
