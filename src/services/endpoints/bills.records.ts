/** How the stations of the tenant run now. */
export interface RunOverview {
  normalNum?: number
  offlineNum?: number
  abnormalNum?: number
  /** kWh */
  todayElectricity?: number
}

/** A figure of one period of the day (`touPeriods`). */
export interface PeriodValue {
  period: string
  value?: number | string | null
}

/** What a station made in a month and what that brought: used on site (self) and fed into the grid. */
export interface MonthBillData {
  /** The first and the last day of the month. */
  beginDate?: string | null
  endDate?: string | null
  /** kWh */
  eInfo?: {
    totalE?: number | null
    selfE?: number | null
    gridE?: number | null
    selfPeriods?: PeriodValue[]
    gridPeriods?: PeriodValue[]
  }
  /** 元 */
  profitInfo?: {
    totalProfit?: number | null
    selfProfit?: number | null
    gridProfit?: number | null
    selfPeriods?: PeriodValue[]
    gridPeriods?: PeriodValue[]
  }
}
