import type { CurvePoint } from './assets.records'
import type { MetricValue } from './metric'
import type { MetricCurve } from './profit.records'

/** What is wrong with a system, by station status codes. */
export interface SystemStatusSummary {
  abnormalStatusSummaries?: { status: number }[]
  abnormalCount?: number
  normalCount?: number
}

/** A gate, where a station meets the grid, with its power factor of one month. */
export interface PfGridNode {
  gridNodeId?: string | number
  gridNodeName?: string
  /** Left out where the platform can't tell it. */
  pf?: number | null
  /** The power factor that is asked for. */
  pfBefore?: number | null
  powerFactor?: number | null
  /** A penalty is to be feared. */
  isRisk?: boolean
  message?: string
  hoverMessage?: string
}

export interface PfMonthDetail {
  pfAdjustGridNodeBoList?: PfGridNode[]
  /** The power factor that is asked for at all gates of the station. */
  pfEvaluation?: number | null
}

/** What a park uses, in kWh: altogether, from the grid, and from its own sun. */
export interface ParkEnergySummary {
  totalEp?: MetricValue
  ep?: MetricValue
  selfUseE?: MetricValue
}

/** Of the present day, month and year, up to now. */
export interface ParkEnergyBasic {
  todayEpData?: ParkEnergySummary
  thisMonthData?: ParkEnergySummary
  thisYearData?: ParkEnergySummary
}

/** Some hours of today that have one price. */
export interface ParkPricePeriod {
  startTime: string
  /** Of the last one, midnight of the next day. */
  endTime: string
  /** By its name, such as "尖". */
  periodType: string
}

/** Today every five minutes, in W. */
export interface ParkPowerCurveData {
  epPowerCurveInfo?: MetricCurve
  generatePowerCurveInfo?: MetricCurve
  storagePowerInfo?: MetricCurve
  loadPowerCurveInfo?: MetricCurve
  pricePeriodList?: ParkPricePeriod[]
}

/** By day, month or year, in kWh. */
export interface ParkElectricityData {
  epList?: MetricCurve
  selfUseEList?: MetricCurve
}

interface PeriodShare {
  /** kWh */
  ep?: number | null
  /** Percent */
  proportion?: number | null
}

/** What a park uses in the hours of one price: its part of the whole use, and from where it comes. */
export interface PeriodElectricity {
  /** One of `touPeriods`. */
  periodType: string
  totalEpData?: PeriodShare
  selfUseEData?: PeriodShare
  epData?: PeriodShare
}

export interface PeriodElectricityList {
  periodDataList?: PeriodElectricity[]
}

/** When the modules of a system are to be cleaned. */
export interface CleanRecommend {
  accessCleanRecommendFlag?: boolean
  /** "recent_clean", "near_clean", "pass_clean" or others. */
  cleanRecommendCycleCode?: string
  latestCleanDate?: string | null
  nextCleanRecommendDate?: string | null
}

/** An inverter today. */
export interface InverterRunningData {
  /** Serial number. */
  code?: string
  thingId?: string | number
  deviceName?: string
  /** "fault", "abnormal", "dormancy" or "working" */
  deviceStatus?: string
  /** W */
  realTimePower?: number
  /** ℃ */
  internalTemperature?: number
  /** kWh */
  todayPowerGeneration?: number
  /** W */
  timeAndValueList?: CurvePoint[]
}

/** How the devices of a system or a station are connected. */
export interface DeviceTopology {
  topologyDeviceNodes?: TopologyNode[]
}

/** A place in it, with or without a device. */
export interface TopologyNode {
  id: string
  currNodeId?: string
  /** The kind of device that belongs here. */
  nodeDeviceDisplayName?: string
  deviceThing?: TopologyDevice
  realTimeTagInfos?: TopologyTagInfo[]
  /** What hangs below it. */
  leafDeviceNodes?: TopologyNode[]
}

export interface TopologyDevice {
  id?: string
  name?: string
  /** The serial number. */
  code?: string
  templateCode?: string
  v2deviceStatus?: { statisticStatus?: number }
  /** "Coefficient" is by how much the readings of a meter are multiplied. */
  deviceAttributes?: { code: string; value?: string | number }[]
}

/** "e" and "eDay" in kWh, "p" in W, "irradiance" and "irrTilt" in W/㎡. */
export interface TopologyTagInfo {
  tag: string
  value?: number | null
  /** Whether it matters that the measuring point is offline. */
  needJudgeOfflineFlag?: boolean
  offlineFlag?: boolean
}

/** What a station should have made in some days and what it made, in kWh, and the one as a percentage of the other. */
export interface TheoryElectricRecord {
  theoreticalElectricityCurves?: CurvePoint[]
  realElectricityCurves?: CurvePoint[]
  achievingRateCurves?: CurvePoint[]
}

/** The same of one day: powers in kW, and the sun in W/㎡. */
export interface TheoryPowerCurves {
  theoreticalPowerCurves?: CurvePoint[]
  realPowerCurves?: CurvePoint[]
  irradianceCurves?: CurvePoint[]
}
