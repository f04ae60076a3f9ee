type Id = string | number

/** A row among the monthly reports. */
export interface MonthlyReportItem {
  id: Id
  reportName?: string | null
  reportBeginDate?: string | null
  reportEndDate?: string | null
}

/** What a month brought to all stations of the user. Energies in kWh, money in 元, changes in percent. */
export interface MonthlyReport {
  reportBeginDate?: string | null
  reportEndDate?: string | null
  insertData?: StationsOnTheirWay | null
  currMonthData?: MonthEarnings | null
  assetOverviewData?: Portfolio | null
  runningTrendData?: RunningTrend | null
  assetInvestmentEfficiencyInfo?: BestStations | null
  lumoraRecommendInfo?: Findings | null
  maintainSummaryInfo?: MaintenanceSummary | null
}

/** How many stations entered a stage in the month. */
export interface StationsOnTheirWay {
  insertBuildingStationSize?: number | null
  insertAdjustingStationSize?: number | null
  insertStationSize?: number | null
}

export interface MonthEarnings {
  currMonthTotalE?: number | null
  currMonthTotalProfit?: number | null
  currMonthSelfUseProfit?: number | null
  currMonthGridProfit?: number | null
  /** Since the beginning, this month included. */
  totalE?: number | null
  totalProfit?: number | null
}

/** How many stations there are at the end of the month. */
export interface Portfolio {
  totalStationSize?: number | null
  /** W */
  totalPowerCapacity?: number | null
  inServiceStationSize?: number | null
  adjustingStationSize?: number | null
  buildingStationSize?: number | null
}

export interface RunningTrend {
  currMonthTotalE?: number | null
  /** Against the month before, then against the same month of the year before. */
  currMonthEMomChangeTotalEPercent?: number | null
  currMonthEYoyChangePercent?: number | null
  currMonthTotalProfit?: number | null
  currMonthProfitMomChangePercent?: number | null
  currMonthProfitYoyChangePercent?: number | null
  monthEProfits?: MonthFigures[] | null
  currMonthSelfUseE?: number | null
  currMonthGridE?: number | null
  currMonthSelfUseProfit?: number | null
  currMonthGridProfit?: number | null
}

export interface MonthFigures {
  month?: string | null
  totalE?: number | null
  totalProfit?: number | null
}

/** The best first. */
export interface BestStations {
  stationEInfos?: { stationName?: string | null; dailyEpgHourCount?: number | null }[] | null
  stationProfitInfos?: { stationName?: string | null /** 元/kWh */; weightedPrice?: number | null }[] | null
}

/** What the assistant has found at the stations. */
export interface Findings {
  stationDeviceCleanRecommendDetails?: { stationName?: string | null; recommendDate?: string | null }[] | null
  stationInverterStringFallingDetails?: FallingStrings[] | null
  /** Percent. */
  stationSelfUsePercentDetails?: { stationName?: string | null; selfUsePercent?: number | null }[] | null
  stationPowerFactoryDetails?: { stationName?: string | null; powerFactory?: number | null }[] | null
}

export interface FallingStrings {
  stationName?: string | null
  inverterStringFallingInfos?: { deviceName?: string | null; stringFallNos?: (number | string)[] | null }[] | null
}

/** How often somebody went to a station, and for what. */
export interface MaintenanceSummary {
  maintainTotalCount?: number | null
  troubleShootCount?: number | null
  deviceCleanCount?: number | null
  alarmMaintainCount?: number | null
  warningMaintainCount?: number | null
  securityCheckCount?: number | null
  regularCheckCount?: number | null
  troubleShootSummaryInfo?: { resolvedCount?: number | null; unresolvedCount?: number | null } | null
  stationDeviceCleanSummaryInfo?: {
    deviceCleanStationCount?: number | null
    cleanTotalProfit?: number | string | null
  } | null
}
