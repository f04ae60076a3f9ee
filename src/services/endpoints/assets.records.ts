import type { ConstructionCode } from '@/utils/codes/construction'
import type { PageResult } from './paging'
import type { StationProfitSummary } from './profit.records'
import type { StationRunStatus } from './stations.records'

/** A station whose contract was signed and which its owner has not taken over yet. */
export interface SignedContract {
  stationId: string
  stationName: string
}

/** A station in the user's archive. */
export interface AssetsFileItem {
  stationId: string
  stationName: string
  /** 0 marks the stations that carry the badge. */
  stationForUserType?: number
  /** W */
  powerCapacity?: number
  address?: string
  electricitySalesType?: string
  productionTime?: string | number
}

/** What the sun's electricity spares the climate: kg, kg and trees. */
export interface SocialContributionData {
  standardCoal?: number | null
  co2EmissionReduction?: number | null
  equivalentPlant?: number | null
}

/** The totals of the user's stations. */
export interface AssetOverviewData {
  /** 元, W, kWh */
  myAssetSummariesResp?: {
    totalProfit?: number
    totalPowerCapacity?: number
    totalPowerElec?: number
    stationCount?: number
  }
  /** kWh, 元 */
  myAssetTodayRoiResp?: { todayPowerElec?: number; todayPredictProfit?: number }
  socialContributionResp?: SocialContributionData
}

/** What of the user's stations needs attention. */
export interface AssetStatisticsInfo {
  stationStatusSummaryDetail?: { baseStationSummary?: { abnormalStationCount?: number } }
  /** Connected to the grid within three months; `stationTotalProfit` in 元 */
  myAssetNearlyGridStation?: { stationCount?: number; stationTotalProfit?: number }
  currentMonthBillsCount?: { paidNum?: number; unpaidNum?: number }
  alarmCount?: { totalCount?: number }
  stationPfOverviewResp?: Partial<Record<'riskCount' | 'noRiskCount' | 'noPfCount', { allStationCount?: number }>>
}

export interface CurvePoint {
  dateTime: string
  value: number | null
}

/** Revenue (元) and generation (kWh) by month; all lists cover the same months. */
export interface AssetMonthlyCurves {
  monthlyProfitCurve?: CurvePoint[]
  monthlyPowerEleCurve?: CurvePoint[]
  monthlyProfitAndEleDetails?: {
    /** "YYYY-MM-DD" */
    month: string
    selfUseElec?: number
    upGridElec?: number
    selfUseProfit?: number
    upGridProfit?: number
  }[]
}

/** What is wrong with a station, as the list of stations by status names it. */
export type AbnormalType =
  'safetyHazard' | 'powerGenerationFault' | 'communicationFailure' | 'powerGenerationLowEfficiency'

export interface AbnormalDevice {
  deviceName?: string
  latestAlarmPushTime?: string
  deviceStatusName?: string
  latestAlarmPushContent?: string
}

export interface StationAbnormality {
  abnormalType: AbnormalType
  /** Seconds */
  duration?: number
  abnormalDeviceList?: AbnormalDevice[]
}

/** A station in the list of stations by status. */
export interface AbnormalStation {
  stationId: string | number
  stationName?: string
  alias?: string
  isNormal?: boolean
  /** Today's figures of a station that runs well. */
  runningInfo?: {
    alias?: string
    /** Weather code. */
    weatherIcon?: number
    provinceName?: string
    cityName?: string
    /** W */
    powerCapacity?: number
    /** kWh */
    todayElectricity?: number
    /** h */
    equivalentElectricity?: number
  }
  abnormalList?: StationAbnormality[]
}

export interface AbnormalStations extends PageResult<AbnormalStation> {
  abnormalStatusStatistics?: { abnormalType: AbnormalType; abnormalCount: number }[]
}

/** The stations in one state of construction. */
export interface StateFigures {
  count?: number
  /** W */
  powerCapacity?: number
  /** Its share of the stations, 0 to 100. */
  countPercent?: number
}

export interface ConstructionStatistics {
  running?: StateFigures
  constructing?: StateFigures
  debugging?: StateFigures
  total?: Omit<StateFigures, 'countPercent'>
}

interface AssetFigures {
  stationId: string | number
  /** Weather code. */
  weatherIcon?: number
  /** W */
  powerCapacity?: number
  isQuality?: boolean
  isFinance?: boolean
  /** kWh */
  todayElectricity?: number
  /** h */
  equivalentElectricity?: number
}

/** A station in operation or being tried out. */
export interface RunningAsset extends AssetFigures {
  alias?: string
  status?: StationRunStatus
  provinceName?: string
  cityName?: string
}

/** A station that was searched for, in whatever state it is. */
export interface FoundAsset extends AssetFigures {
  stationAliasName?: string
  stationName?: string
  businessStatus?: StationRunStatus
  statusOfConstruction?: ConstructionCode
  province?: string
  city?: string
}

/** A station as its owner sees it among his own. */
export interface AssetBasicInfo extends Pick<StationProfitSummary, 'currMonthReturnInfo' | 'totalReturnInfo'> {
  name?: string
  /** `false` while the platform is still being connected to the station. */
  ready?: boolean | null
  /** Weather code. */
  weatherInfo?: { icon?: number }
  /** Province and city. */
  locationInfo?: { adm1?: string; adm2?: string }
  /** W */
  attributeInfos?: { PowerCapacity?: number | string | null }
  /** 元 */
  dayProfit?: number | null
  /** kWh */
  dayE?: number | null
}

export interface InverterStatusCount {
  status: string
  count?: number | null
}

/** How a station runs today. */
export interface AssetRelationInfo {
  inverterStatusSummary?: InverterStatusCount[]
  /** The first curve is its power, every five minutes from midnight until now. */
  targetCurveInfos?: { historyValueInfos?: { value?: number | string | null }[] }[]
}

/** What a station has cost in 元, as its user has entered it. */
export interface AprCosts {
  /** Building, interest of the loan, O&M. */
  constructionAmt?: number | null
  loanInterestAmt?: number | null
  operationAmt?: number | null
}

/** A station in the list of yearly yields. */
export interface AprStation {
  station?: {
    id: string | number
    name?: string
    /** Province and city. */
    location?: { adm1?: string; adm2?: string }
    /** W */
    powerCapacity?: number | null
  }
  /** Percent; missing or 0 until it has been calculated. */
  yearYield?: number | null
  /** Days in production. */
  productDayCount?: number | null
  /** A date. */
  productTime?: string | number | null
  /** 元 */
  totalProfitAmt?: number | null
  cost?: AprCosts | null
}

/** What a calculation answers: days, percent and years. */
export interface AprYieldResult {
  productDayCount?: number | null
  yearYield?: number | null
  expectedBackYearCount?: number | null
}
