import type { StatusCount } from './devices.records'
import type { MetricValue } from './metric'

interface DeviceStatusCounts {
  statusSummary?: StatusCount[]
}

/** How a station and its devices are. */
export interface StationRunningStatus {
  stationStatus?: 'normal' | 'offline' | 'abnormal'
  statusOfConstruction?: 'InService' | 'Adjusting' | 'InConstruction'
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
