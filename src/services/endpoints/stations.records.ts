import type { ConstructionCode } from '@/utils/codes/construction'
import type { SYSTEM_TYPE_ENUM } from '@/utils/codes/system'
import type { IdentityCode, PermissionEntry } from './account.records'
import type { StatusCount } from './devices.records'
import type { MetricValue } from './metric'
import type { MetricCurve } from './profit.records'

interface DeviceStatusCounts {
  statusSummary?: StatusCount[]
}

export type StationRunStatus = 'normal' | 'offline' | 'abnormal'

/** How a station and its devices are. */
export interface StationRunningStatus {
  stationStatus?: StationRunStatus
  statusOfConstruction?: ConstructionCode
  inverterInfo?: DeviceStatusCounts
  envMonitorInfo?: DeviceStatusCounts
  dataCollectorInfo?: DeviceStatusCounts
}

/** A station with its live systems. */
export interface StationListItem {
  stationId: string | number
  stationName?: string
  stationStatusDetail?: { statusList?: number[] }
  pvSystemList?: SystemListEntry[]
  esSystemList?: SystemListEntry[]
}

/** A photovoltaic or a storage system; each has the figures of its kind. */
export interface SystemListEntry {
  systemId: string | number
  systemName?: string
  /** "InService", "Adjusting" or "InConstruction". */
  sysRunningStatus?: string
  sysStatusList?: number[]
  productionTime?: string
  areaName?: string
  /** W */
  realTimePower?: MetricValue
  /** W */
  pvPowerCapacity?: number
  /** kWh */
  todayTotalE?: MetricValue
  todayEpgHourCount?: MetricValue
  /** kWh */
  esPowerCapacity?: number
  /** kWh charged today */
  todayEp?: MetricValue
  /** kWh discharged today */
  todayE?: MetricValue
}

/** A province with its cities, or a city with its districts. */
export interface DistrictOption {
  label: string
  value: string
  children?: DistrictOption[]
}

/** A station that the user may keep at hand. */
export interface QuickAccessStation {
  id: string | number
  name?: string
  status?: StationRunStatus
  isQuickAccess?: boolean
  /** Province and city. */
  location?: { adm1?: string; adm2?: string }
  /** W */
  powerCapacity?: number
  isFinance?: boolean
  isQuality?: boolean
}

/** A part of a station that is in service. */
export interface StationSystem {
  systemId: string | number
  systemName?: string
  systemType?: `${SYSTEM_TYPE_ENUM}`
  productionTime?: string
}

/** The head of a station in "3.0". */
export interface StationMainInfo {
  stationName?: string
  stationWeatherIcon?: number
  stationProvince?: string
  stationCity?: string
  /** W */
  pvFinishedPowerCapacity?: number | null
  /** kWh */
  essRatedCapacity?: number | null
  isFinance?: boolean
  isQuality?: boolean
  systemList?: StationSystem[]
  /** What the user may see and do here. */
  permissions?: PermissionEntry[]
}

/** The same in "2.0". */
export interface StationBasicInfo {
  alias?: string
  name?: string
  weatherIcon?: number
  province?: string
  city?: string
  address?: string
  latitude?: number
  longitude?: number
  /** W */
  powerCapacity?: number | null
  productDate?: string
  isFinance?: boolean
  isQuality?: boolean
  /** Its power factor is being improved. */
  isInWhitelist?: boolean
  /** What may be wrong with a station that is abnormal. */
  stationAbnormalTypeList?: string[]
  epcName?: string
  electricityPriceType?: string
  isReady?: string
}

export interface DailyWeather {
  date: string
  /** Weather code. */
  icon?: number
}

/** A station on the map of all. */
export interface MapStation {
  stationId?: string | number
  stationName?: string
  status?: 'normal' | 'offline' | 'abnormal'
  lngLat?: readonly [longitude: number, latitude: number]
  /** Wh that it has made. */
  electricity?: number | null
  /** W */
  powerCapacity?: number | null
  /** Tonnes. */
  saveStandardCoal?: number | null
  /** 元, of which some came from the grid and the rest from use on the site. */
  profit?: number | null
  outProfit?: number | null
  selfProfit?: number | null
}

/** Stations that were connected to the grid not long ago. */
export interface NearlyGridSummary {
  nearlyGridStationCount?: number
  /** W */
  totalPowerCapacity?: number | null
}

export interface NearlyGridStation {
  stationId: string | number
  stationName?: string
  location?: {
    firstLevelName?: string
    secondLevelName?: string
    /** W */
    powerCapacity?: number | null
  }
  productTime?: string | number
  /** It is still tried out: there are no figures yet. */
  isAdjusting?: boolean
  /** 元 for a kWh that is made. */
  weightedEPrice?: number | null
  dailyEquivalentHours?: number | null
  /** Percent. */
  selfUseRate?: number | null
}

export interface StationBackground {
  fileUrl?: string
}

/** What the user's company is to a station. */
export type StationIdentity = IdentityCode | 'owner' | 'shared'

/** What a park pays each month for being able to take power at all. */
export interface EnergyEfficiencyOverview {
  /** 元, when the highest load of the month is billed. */
  demandBasicFee?: number | null
  /** 元, when the transformers are billed. */
  capacityBasicFee?: number | null
  /** W of all transformers. */
  stationProjCap?: number | null
  /** With the highest load of the month under "costLoadPower", in W. */
  unifiedMetricList?: MetricValue[]
}

export interface UnifiedMetricCurves {
  unifiedMetricCurvesList?: MetricCurve[]
}
