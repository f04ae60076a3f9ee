import type { CurvePoint } from './assets.records'

/** The course of one figure. */
export interface MetricCurve {
  tag: string
  curves?: CurvePoint[]
}

export interface MetricCurves {
  dataList?: MetricCurve[]
}

/** Where the energy of a station went, and what it brought: 元, kWh, percent and kg. */
export interface ProfitDetail {
  totalProfit?: number | null
  totalE?: number | null
  selfUseRate?: number | null
  selfUseE?: number | null
  selfUseProfit?: number | null
  gridE?: number | null
  gridProfit?: number | null
  carbonEmissionWeight?: number | null
  carbonEmissionProfit?: number | null
}

/** What a station has earned and cost until yesterday, in 元. */
export interface StationProfitSummary {
  totalReturnInfo?: { profit?: number | null; investment?: number | null }
  /** `investment` is the instalment of a financed station, else the month's part of the cost; `returnRate` in percent */
  currMonthReturnInfo?: { returnRate?: number | null; profit?: number | null; investment?: number | null }
  returnSegmentInfos?: { date: string; profit?: number | null; investment?: number | null }[]
  /** kWh */
  currMonthEInfo?: { totalE?: number | null }
  /** Built with a loan. */
  financeFlag?: boolean
  /** The bill of last month can be seen. */
  monthBillAvailable?: boolean
  profitDetail?: ProfitDetail
}

export interface DailyProfitSegment {
  date: string
  weatherInfo?: { icon?: number }
  /** kWh */
  expectE?: number | null
  profitDetail?: ProfitDetail
}

/** How much of a month's energy was used where it was made, in percent. */
export type SelfUseRatioPoint = CurvePoint
