import type { StationHealth } from '@/utils/codes/health'
import type { MetricValue } from './metric'

interface Analysed {
  id: string | number
  stationId: string | number
  stationName?: string | null
  /** Province and city. */
  firstLevelName?: string | null
  secondLevelName?: string | null
  /** W */
  powerCapacity?: number | null
}

/** How a station ran in the last thirty days. */
export interface AnalysedStation extends Analysed {
  status?: StationHealth | null
  /** kWh */
  actualE?: number | null
  /** A fraction. */
  performanceRatio?: number | null
}

/** How a PV system ran in the last thirty days. */
export interface AnalysedSystem extends Analysed {
  systemId: string | number
  systemName?: string | null
  healthyStatus?: StationHealth | null
  /** kWh */
  actualE?: MetricValue | null
  /** Hours at full power. */
  equivalentHours?: MetricValue | null
  /** A fraction. */
  performanceRatio?: MetricValue | null
}

/** A station among those that need attention, or among the excellent ones. */
export interface RankedStation {
  id: string | number
  stationName?: string | null
  /** From 1 on. */
  ranking?: number | null
  /** A fraction. */
  averagePR?: number | null
  /** kWh */
  actualE?: number | null
  efficiencyInfo?: { type?: StationHealth | null } | null
}

/** A week of all stations. */
export interface EfficiencyTrendPoint {
  /** Its first and last day, joined by "-". */
  weekDates?: string | null
  /** kWh */
  e?: number | null
  /** A fraction. */
  pr?: number | null
}

/** How many stations are in each class. */
export interface HealthCounts {
  inefficientStationCount?: number | null
  goodStationCount?: number | null
  excellentStationCount?: number | null
  unAnalysisStationCount?: number | null
}

interface StationEfficiencyInfo {
  count?: number | null
  /** W */
  capacity?: number | null
  /** A fraction. */
  averagePR?: number | null
}

/** The stations in service, in all and by their class. */
export interface EfficiencyOverview {
  totalCount?: number | null
  /** W */
  totalCapacity?: number | null
  inefficientStationEfficiencyInfo?: StationEfficiencyInfo | null
  goodStationEfficiencyInfo?: StationEfficiencyInfo | null
  excellentStationEfficiencyInfo?: StationEfficiencyInfo | null
  unableAnalyzeStationEfficiencyInfo?: StationEfficiencyInfo | null
}

/** kWh that a station lost to dust, or to strings that fell out. */
export interface EnergyLossRecord {
  type: 'dustLoss' | 'stringFallingApartLoss'
  lossValue?: number | null
}
