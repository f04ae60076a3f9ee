import type { MetricValue } from './metric'

/** How a storage device is. `utils/codes/status` names the codes. */
export interface StorageDeviceStatus {
  statisticStatus?: number
  communicateStatus?: number
  standardRunningStatus?: number
}

/** What all storage devices tell. */
export interface StorageDevice {
  /** The serial number. */
  deviceCode?: string
  deviceStatus?: StorageDeviceStatus | null
  manufacturer?: string
  stationName?: string
  systemName?: string
}

/** A cabinet that holds a converter, a battery system and what protects them. */
export interface StorageCabinetInfo extends StorageDevice {
  name?: string
  /** Flags of `StrategyEnum`. */
  workMode?: string | string[] | null
  modelName?: string
  /** W */
  ratedPower?: number
  /** kWh */
  ratedE?: number
  pcsCount?: number
  batteryClusterCount?: number
  batteryPackCount?: number
  batteryCellCount?: number
  cellManufacturer?: string
  /** Ah */
  cellCapacity?: number
  warrantyPeriod?: string
  /** "YYYY-MM-DD HH:mm:ss" */
  runningDate?: string
  coolingMode?: string
}

export interface PcsDetail extends StorageDevice {
  name?: string
  /** The cabinet in which it stands. */
  eleStoringEquipmentName?: string
  /** kW */
  ratedPower?: number
  /** A */
  ratedCurrent?: number
  /** V */
  ratedVoltage?: number
  /** W */
  activePower?: number
  /** ℃ */
  internalTemperature?: number
  /** kWh, today */
  chargeCapacity?: number
  dischargeCapacity?: number
}

export interface BatterySystemInfo extends StorageDevice {
  bmsName?: string
  /** kWh */
  ratedCapacity?: number
  /** kW */
  chargingPower?: number
  dischargePower?: number
  /** V */
  voltage?: number
  storeBmsNum?: number
  storePackNum?: number
  storeCellNum?: number
  storeCellManufacturer?: string
  batteryType?: string
  /** Percent */
  soc?: number
  soh?: number
  /** kWh */
  todayCharge?: number
  todayDischarge?: number
  /** 1: its clusters hang below stacks. 2: they hang directly below it. */
  type?: number
  storeStackList?: BatteryStack[]
  storeBmsList?: BatteryCluster[]
}

export interface BatteryStack {
  id: string
  name?: string
  deviceStatus?: StorageDeviceStatus | null
  storeBmsList?: BatteryCluster[]
}

export interface BatteryCluster {
  name?: string
  normal?: boolean
  deviceStatus?: StorageDeviceStatus | null
  /** Percent */
  soc?: number
  soh?: number
  /** V */
  voltage?: number
  /** A */
  current?: number
  storePackList?: BatteryPack[]
  /** Whether its cells agree in voltage and in temperature; not told of clusters below a stack. */
  ucellConsistency?: boolean
  tinCellConsistency?: boolean
  ucellDiff?: CellSpread
  tinCellDiff?: CellSpread
}

/** How far the cells are apart: V or ℃. */
export type CellSpread = Partial<MetricValue> | null

export interface BatteryPack {
  number?: number
  normal?: boolean
  /** Percent */
  soc?: number
  ucellDiff?: CellSpread
  tinCellDiff?: CellSpread
  storeCellList?: BatteryCell[]
}

export interface BatteryCell {
  number?: number
  normal?: boolean
  /** V */
  voltage?: number
  /** ℃ */
  temperature?: number
  /** 1 low, 2 usual, 3 high. */
  voltageStatus?: number
  temperatureStatus?: number
}

/** An alarm that still lasts. */
export interface StorageAlarm {
  deviceName?: string
  occurTimeStr?: string
  alarmTitle?: string
}

interface SubSystemStatus {
  statisticStatus?: number
}

/** What happens inside a cabinet. */
export interface SubSystemMonitorData {
  pcsSys?: {
    id?: string
    status?: SubSystemStatus | null
    /** W */
    realTimePower?: number
    /** kWh */
    todayCharge?: number
    todayDischarge?: number
  } | null
  batterySys?: {
    id?: string
    status?: SubSystemStatus | null
    /** Percent */
    soc?: number
    soh?: number
    tinCellDiff?: CellSpread
    ucellDiff?: CellSpread
  } | null
  assistSys?: AssistSystems | null
}

/** What cools and protects a cabinet. Temperatures in ℃, humidity in percent. */
export interface AssistSystems {
  liquidCooler?: { ambientTemp?: number; inletTemp?: number; returnTemp?: number } | null
  liquidStatus?: SubSystemStatus | null
  airCondition?: { ambientTemp?: number; ambientHumidity?: number } | null
  airStatus?: SubSystemStatus | null
  antiFire?: {
    /** Set means alarm. */
    storeBmsAntiFireStatus?: boolean | number | null
    storeBmsSmokeStatus?: boolean | number | null
    /** One for each battery pack. */
    cellPackAntiFires?: { status?: boolean | number | null }[]
  } | null
  antiFireStatus?: SubSystemStatus | null
}

/** The power of a storage, or of one of its devices, over a day. */
export interface StorageDeviceCurve {
  /** W, below 0 while it is charged. */
  powerCurve?: { dateTime: string; value?: number | null }[]
}

/** kWh that a storage device took in (`ep`) and gave (`e`), by day, month or year. */
export interface StorageDeviceElectricity {
  electricityList?: { dateTime: string; ep?: number | null; e?: number | null }[]
}

/** A storage at present: today's energy in kWh, efficiency and charge in percent, power in W. */
export interface StorageBasicInfo {
  todayEp?: MetricValue
  todayE?: MetricValue
  todayCycleCount?: MetricValue
  efficiency?: MetricValue
  soc?: MetricValue
  realTimePower?: MetricValue
}

/** kWh that a storage took in (`ep`) and gave (`e`) on a day. */
export interface StorageElectricityDay {
  dateTime: string
  ep?: MetricValue
  e?: MetricValue
}

export interface StorageDeviceStatistic {
  deviceStatisticList?: {
    deviceType: string
    /** Each device with its `DEVICE_STATISTIC_STATUS_CODE_ENUM` code. */
    deviceBasicInfoList?: { statisticStatus?: number }[]
  }[]
  alarmCount?: number
}

export interface BatteryTreeNode {
  id: string
  name?: string
  /** Goes back to the platform when the node is analysed. */
  type?: string
  children?: BatteryTreeNode[]
}

/** Whether the cells of a cluster agree, and how far they are apart: mV or ℃. */
export interface CellAgreement {
  /** "正常" when they do. */
  conformity?: string
  difference?: CellSpread
}

export interface BatteryAnalysis {
  /** One cluster by its cells ("single"), or several side by side ("more"). */
  type?: string
  bmsResult?: { ucellData?: CellAgreement; tcellData?: CellAgreement }
  /** mV and ℃ */
  bmsDataList?: { name?: string; voltage?: Partial<MetricValue>; temperature?: Partial<MetricValue> }[]
}
