import type { StationHealth } from '@/utils/codes/health'
import type { CurvePoint } from './assets.records'
import type { StatusCount } from './devices.records'
import type { MetricValue } from './metric'

/** The devices of a system by type: "Inverter", "TerminalCollector", "EnvironmentalTester" and others. */
export interface DeviceStatusSummary {
  deviceStatusSummaries?: { deviceType: string; statusSummaries?: StatusCount[] }[]
}

/** What a PV system gives now. */
export interface PvSystemRunningData {
  /** kWh since midnight */
  todayE?: MetricValue
  /** W */
  p?: MetricValue
  /** W */
  theoryP?: MetricValue
  /** Of its capacity, in percent. */
  currPowerNormalizationPercent?: MetricValue
}

/** A curve with its points. */
export interface PointCurve {
  curves?: CurvePoint[]
}

/** One day of a PV system; powers in W. */
export interface SystemPowerDay {
  realPowerCurves?: PointCurve
  theoreticalPowerCurves?: PointCurve
  /** Fractions of the capacity. */
  realTimePowerNormalCurves?: CurvePoint[]
}

/** One day of a station; powers in W. */
export interface StationPowerDay {
  realPowerCurves?: CurvePoint[]
  theoreticalPowerCurves?: CurvePoint[]
  /** Fractions of the capacity. */
  powerPercentCurves?: CurvePoint[]
}

/** kWh of a PV system by day. */
export interface SystemDayEnergy {
  realECurves?: PointCurve
  assessmentECurves?: PointCurve
}

/** kWh of a station by day. */
export interface StationDayEnergy {
  realDayECurves?: CurvePoint[]
  theoreticalDayECurves?: CurvePoint[]
}

/** kWh of a PV system by month. */
export interface SystemMonthEnergy extends SystemDayEnergy {
  theoryECurves?: PointCurve
  /** Percent. */
  systemEfficiencyCurves?: PointCurve
}

/** A month of a station. */
export interface StationMonthEnergy {
  /** "YYYY-MM" */
  month: string
  /** kWh that were generated, that are guaranteed, and that the sun allowed. */
  actualE?: number | null
  guaranteeE?: number | null
  theoreticalE?: number | null
  /** A fraction. */
  systemEfficiency?: number | null
  /** Those of the fields above that the station can't tell. */
  unsupportedTags?: string[]
}

/** What the health of a system and of a station have in common. */
export interface RunHealth {
  /** Hours at full power that are usual in the region. */
  avgELowerLimit?: number | null
  avgEUpperLimit?: number | null
  healthyStatus?: StationHealth
  /** "equivalentHours" or "performanceRatio", where that can't be told. */
  unsupportedTags?: string[]
  stationName?: string
  /** Province and city. */
  firstLevelName?: string
  secondLevelName?: string
  /** W */
  powerCapacity?: number | null
  /** Some of the thirty days are missing. */
  lessThanThirtyDays?: boolean
}

/** How a PV system ran in the last thirty days: hours at full power, a fraction, and kWh. */
export interface SystemRunHealth extends RunHealth {
  equivalentHours?: MetricValue
  performanceRatio?: MetricValue
  actualE?: MetricValue
  theoreticalE?: MetricValue
  stringFallingLoss?: MetricValue
  /** Where the sun is measured: 0 nowhere, 1 here, 2 by the platform's weather data. */
  monitorStatus?: number
}

/** The same of a station. */
export interface StationRunHealth extends RunHealth {
  equivalentHours?: number | null
  performanceRatio?: number | null
  actualE?: number | null
  theoreticalE?: number | null
}
