import type { CurvePoint } from './assets.records'
import type { MetricValue } from './metric'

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

type Metrics<Name extends string> = { [Field in Name]?: MetricValue }

type OfAllPeriods<Figure extends string> =
  `todayEstimate${Figure}` | `currentMonthTotal${Figure}` | `currentYearTotal${Figure}` | `total${Figure}`

/** What a whole station earns in 元, also with its PV and its storage systems. */
export type ProfitOverview = Metrics<OfAllPeriods<'Profit' | 'ProfitPV' | 'ProfitSS'>>

/** What a PV system makes and earns: 元, kWh, 元/kWh, and rates as fractions. */
export type PvSystemProfit = Metrics<
  | OfAllPeriods<'Profit'>
  | 'todayE'
  | 'currentMonthTotalE'
  | 'currentYearTotalE'
  | 'totalE'
  | 'todaySelfUseRate'
  | 'currentMonthSelfUseRate'
  | 'currentYearSelfUseRate'
  | 'totalSelfUseRate'
  | 'totalSelfUseE'
  | 'totalGridE'
  | 'totalWeightedEPrice'
>

/** What a storage takes in, gives back and earns by it: 元, kWh, 元/kWh. */
export type EssSystemProfit = Metrics<
  | OfAllPeriods<'Profit'>
  | 'todayEnCeTotal'
  | 'todayEnDischargeTotal'
  | 'currentMonthEnCeTotal'
  | 'currentMonthEnDischargeTotal'
  | 'currentYearEnCeTotal'
  | 'currentYearEnDischargeTotal'
  | 'enDischargeTotal'
  | 'enCycleCount'
  | 'arbitrageProfit'
  | 'profitPerCycle'
  | 'totalWeightedEPrice'
>

/** The statements of one system. */
export interface SettlementSummary {
  /** Of last month's statement, if there is one. */
  lastMonthSettlementId?: string | number | null
  /** `amountSum` in 元 */
  statusSummaryInfos?: { status: string; count?: number | null; amountSum?: number | null }[]
}

export interface CostItem {
  code: string
  name: string
  /** 元, as the user has typed it */
  value?: number | string | null
}

/** How far a station has earned back what it cost, until yesterday, in 元. */
export interface InvestRewardsSummary {
  isAllSystemInService?: boolean
  /** Missing until the costs are set. */
  totalCost?: number | null
  costItems?: CostItem[]
  totalProfit?: number | null
  totalProfitPV?: number | null
  totalProfitSS?: number | null
  /** Revenue over cost as a fraction. */
  investRewardsRate?: number | null
  /** Negative or missing when it can't be told. */
  estimatedPaybackDays?: number | null
  remainingPaybackDays?: number | null
  /** What is left after all costs. */
  netIncome?: number | null
}

/** A station in the list of returns: how far it has earned back what it cost, in 元. */
export interface InvestRewardItem {
  stationId: string | number
  stationName?: string
  areaName?: string
  /** kW */
  powerCapacity?: number | null
  isAllSystemInService?: boolean
  /** Revenue over cost as a fraction. */
  investRewardsRate?: number | null
  totalProfit?: number | null
  /** Missing until the costs are set. */
  totalCost?: number | null
  constructionCost?: number | null
  maintenanceCost?: number | null
  financialCost?: number | null
  /** Years that it took, once the cost is earned. */
  paybackYears?: number | null
  /** What is left after all costs, once these are earned. */
  netIncome?: number | null
  /** Years in all; negative when it can't be told. */
  estimatedPaybackYears?: number | null
  remainingPaybackYears?: number | null
}

/** A station today, this month or in all: kWh, 元 and percent. */
export interface PeriodProfitInfo {
  electricity?: number | null
  selfUseRate?: number | null
  /** Today's is only foreseen. */
  predictedProfit?: number | null
  profit?: number | null
  selfUseElec?: number | null
  upGridElec?: number | null
  /** 元/kWh */
  profitPerKwh?: number | null
}

/** By month, in 元 or kWh. */
export interface UseCurves {
  selfUse?: CurvePoint[]
  upGrid?: CurvePoint[]
}

/** A station day by day. */
export interface SevenDayProfit {
  /** Of all these days, in 元 and kWh */
  periodProfit?: number | null
  periodElectricity?: number | null
  /** `stationProfit` in 元, `electricity` in kWh */
  stationPowerProfitTimeList?: { time: string; stationProfit?: number | null; electricity?: number | null }[]
  productionTime?: string | null
}
