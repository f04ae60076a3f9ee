/** By how much the sun lowered the highest demand of a station in one month. */
export interface DemandRecord {
  stationId: string | number
  stationName?: string | null
  /** When it was connected to the grid. */
  connectionDate?: string | null
  /** A share of 1. */
  reduceDemandRate?: number | null
}

/** The highest demand of a station in one month. */
export interface DemandMonthRecord {
  /** "YYYY-MM" */
  month: string
  /** kW, without the sun. */
  maximumDemandBefore?: number | null
  /** kW, with it. */
  maximumDemandAfter?: number | null
  /** kW */
  reduceDemand?: number | null
  /** A share of 1. */
  reduceDemandRate?: number | null
  /** 元; missing where the price of demand is not known. */
  saveAmount?: number | null
}
