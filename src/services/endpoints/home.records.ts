import type { MetricValue } from './metric'
import type { PageResult } from './paging'
import type { MaintainTaskOverview } from './tasks.records'

/** The newest published version of the app. */
export interface AppBasicConfig {
  /** major.minor.patch */
  latestVersion: string
  /** The app can't be used before it is updated. */
  enableForceUpgrade?: boolean
  downloadUrl?: string
  newVersionPictureUrl?: string
  /** Addresses of the pictures that show what the version brings. */
  updateContent?: string[]
}

export type ReleaseType = 'newver' | 'upgrade'

/** Notes on a version: on the installed one ("newver") or on one to update to ("upgrade"). */
export interface UpgradeTips {
  id?: string | number
  title?: string
  releaseNoteDetailInfoList?: { imgFileUrl: string; content: string }[]
  forceUpgrade?: boolean
  /** 0 until the user has closed the notice of an update. */
  isUpgradeTips?: number
  /** 0 until the user has closed the notes on new features. */
  isNewIntroduction?: number
  /** "1" once published. */
  publishStatus?: string
  publishType?: string
  androidUrl?: string
  iosUrl?: string
  majorVer?: number
  minorVer?: number
  patchVer?: number
}

/** A line on the asset homes about the next upgrade of the platform; requested, and pushed over the broker. */
export interface UpgradeAnnouncement {
  id?: string | number
  content?: string
  /** 1 once the user wants to see it no more. */
  status?: number
  /** "0" while it is not published. */
  publishStatus?: string
  startTime?: string
  endTime?: string
}

/** The income banner and the social contribution of the assets-management home. */
export interface AssetsManageDetail {
  tenantName?: string
  /** 元 */
  profitTotalTenant?: MetricValue
  /** kWh */
  greenPowerCapacityTenant?: MetricValue
  stationCountHold?: number | null
  /** W */
  pvPowerCapacity?: number | null
  /** kWh */
  essPowerCapacity?: number | null
  /** kg */
  standardCoal?: number | null
  /** kg */
  co2EmissionReduction?: number | null
  equivalentPlant?: number | null
}

/** The banner of the O&M home. */
export interface MaintainBaseInfo {
  tenantName?: string
  stationCountHold?: number | null
  /** W */
  pvPowerCapacity?: number | null
  customersCount?: number | null
}

export interface AbnormalSystem {
  stationId: string | number
  stationName: string
  systemId: string | number
  systemName: string
  faultContinueSeconds: number
  faultDevicesCount: number
  allDevicesCount: number
}

export interface StationStatusOverview {
  abnormalCount?: number
  /** Stations by status code, in the order to show. */
  abnormalStatusSummaries?: { status: number; count: number }[]
  abnormalSystemSummary?: {
    powerFaultSystems?: AbnormalSystem[]
    commFailureSystems?: AbnormalSystem[]
    lowEfficiencySystems?: AbnormalSystem[]
    safetyHazardSystems?: AbnormalSystem[]
  }
}

export interface DeviceStatusOverview {
  productionDeviceCount?: number
  /** Devices by status code. */
  productionStatusSummary?: { status: number; totalCount: number }[]
}

/** The newest unread notice of an alarm. */
export interface HomeAlarmNotice {
  unreadCount?: number
  stationId?: string | number
  notificationId?: string | number
  systemName?: string
  stationName?: string
  influences?: string[]
  /** Milliseconds since 1970. */
  occurTime?: number | string
}

/** What needs attention, on the assets-management and the O&M home. */
export interface HomeModuleInfo {
  stationStatusOverview?: StationStatusOverview
  deviceStatusOverview?: DeviceStatusOverview
  maintainTaskOverview?: MaintainTaskOverview
  alarmNotificationResp?: HomeAlarmNotice
}

/** The counts of the entry tiles, by the application that a tile opens. */
export interface ApplicationCards {
  applicationCards?: { applicationCode: string; data?: ApplicationCounts }[]
}

export interface ApplicationCounts {
  bill?: { pendingPaymentCount?: number }
  powerFactory?: { monitoredStationCount?: number }
  maintainTask?: { overdueMaintainTaskCount?: number }
  electricityAssessment?: { delayedProgressStationCount?: number }
  operationAnalysis?: { inefficientStationCount?: number }
}

/** A tag's course, or its one value when the whole time was asked for. */
export interface SystemCurveEntry {
  tag: string
  curves?: { dateTime: string; value?: number | null }[]
  value?: number | null
}

export interface TagCurves {
  systemCurveData?: SystemCurveEntry[]
}

export interface RankingEntry {
  /** 1 is the best. */
  rankingNo?: number
  stationId: string | number
  stationName: string
  systemId: string | number
  systemName: string
  value?: number | null
}

export type Ranking = PageResult<RankingEntry>

/** The three slides of the energy-monitoring home. */
export interface PowerMonitorInfo {
  tenantName?: string
  /** kWh, %, 元 */
  pvSystem?: { etotal?: MetricValue; selfUseRate?: MetricValue; profitPV?: MetricValue }
  /** kWh, %, 元 */
  essSystem?: { enDischargeTotal?: MetricValue; soc?: MetricValue; arbitrageProfitSS?: MetricValue }
  /** kWh, %, t */
  ecSystem?: { epTotal?: MetricValue; greenERate?: MetricValue; co2Reduction?: MetricValue }
}

export interface ParkStationCard {
  stationId: string | number
  stationName: string
  /** Station status codes. */
  statusList?: number[]
  firstLevelName?: string
  secondLevelName?: string
  /** W */
  pvCapacity?: number
  /** kWh */
  essCapacity?: number
  /** kWh */
  todayEpTotal?: MetricValue
}

export interface FaultStationInfo {
  stationId: string | number
  stationName: string
  faultContinueSeconds: number
  faultDevicesCount: number
  allDevicesCount: number
}

export interface StationCountSummary {
  abnormalStationCount?: number
  normalStationCount?: number
  totalStationCount?: number
}

/** Stations by state, and those in trouble by its kind. */
export interface MaintainStationSummary {
  baseStationSummary?: StationCountSummary
  safetyHazardStationInfoList?: FaultStationInfo[]
  powerFaultStationInfoList?: FaultStationInfo[]
  commFailureStationInfoList?: FaultStationInfo[]
  lowEfficiencyStationInfoList?: FaultStationInfo[]
}

/** How this month's generation keeps pace with what was guaranteed. */
export interface GenerationAssessmentSummary {
  behindStationCount?: number
  elapsedDays?: number
  totalDays?: number
  /** kWh */
  actualE?: number
  /** kWh */
  guaranteeE?: number
  /** Fractions of the whole month. */
  timeProgress?: number
  electricityProgress?: number
}

/** A station in a ranking of one month. */
export interface PerformanceRankEntry {
  rankNo: number
  stationId: string | number
  stationName: string
  /** 元/kWh */
  weightedEPrice?: number
  /** h */
  dailyEquivalentHours?: number
}
