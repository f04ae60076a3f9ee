import type { PageResult } from './paging'

/** How a device is. `utils/codes/status` names the codes. */
export interface DeviceStatusInfo {
  statisticStatus?: number
  runningStatus?: number
  communicateStatus?: number
  healthStatus?: number
  /** Since when it is in its statistic status; "YYYY-MM-DD HH:mm:ss", as all times here. */
  statisticTime?: string
  /** Since when its health is what it is. */
  healthTime?: string
}

export interface StatusCount {
  status: number
  count: number
}

/** A device in a list. Each kind has the figures that it measures. */
export interface DeviceRecord {
  /** The serial number. */
  code: string
  deviceName?: string
  thingId?: string
  /** Under which the currents of its strings are kept. */
  deviceId?: string
  deviceStatusInfo?: DeviceStatusInfo
  /** Minutes in a fault or an abnormal state. */
  faultDuration?: number
  /** The figures whose measuring points do not answer, by field name. */
  offlineTagList?: string[]
  /** W */
  activePower?: number
  /** var */
  reactivePower?: number
  /** kWh */
  todayPowerGeneration?: number
  /** kWh that a collector reported today */
  dayE?: number
  property?: string
  address?: string
  /** W/m² on the level, and on the panels */
  irradiance?: number
  irrTilt?: number
  /** ℃ */
  temp?: number
  /** The latest alarm that still lasts. */
  messageText?: string
  /** The PV string that the alarm is about. */
  extraInfo?: { stringNumber?: number | string | null } | null
  warningTime?: string
  /** Whether it can be switched on, or off, now. */
  enableControlOn?: boolean
  enableControlOff?: boolean
  /** "working", "fault", "abnormal" or "dormancy": told to the control page of "2.0". */
  deviceStatus?: string
}

/** A page of one kind of device, and how many of the station's are in each status. */
export interface DevicePage {
  statusSummary?: StatusCount[]
  inverterList?: PageResult<DeviceRecord>
  collectorList?: PageResult<DeviceRecord>
  environmentalList?: PageResult<DeviceRecord>
}

export interface DeviceCounts {
  inverter?: number
  dataCollector?: number
  environmental?: number
}

/** A device in the list of all devices. Each kind has the figures that it measures. */
export interface DeviceListEntry {
  id: string | number
  /** The serial number. */
  code?: string
  name?: string
  typeCode?: string
  deviceStatus?: number
  stationName?: string
  systemName?: string
  healthLevel?: number
  /** The strategies that a cabinet works by. */
  workMode?: string[]
  attribute?: string
  address?: string
  /** kW */
  p?: number
  /** kvar */
  q?: number
  /** kWh that it gave today, or reported */
  dayE?: number
  /** kWh that it took in today, and gave */
  epDay?: number
  eDay?: number
  /** % */
  soc?: number
  soh?: number
  /** ℃ in a cabinet or a battery, and around a tester */
  tIn?: number
  temperature?: number
  /** W/m² on the level, and on the panels */
  irradiance?: number
  irrTilt?: number
}

export interface DeviceStatusTotal {
  status: number
  totalCount: number
}

/** What an inverter can be told now. */
export interface ControlButtonState {
  buttonOn?: boolean
  buttonOff?: boolean
}

/** A PV system whose inverters can be switched. */
export interface ControlledSystem {
  systemId: string
  name?: string
}

/** What is wrong with a station. "3.0" tells it by system, "2.0" in flat lists. */
export interface StationFaults {
  stationName?: string
  stationStatus?: { statusList?: number[] }
  faultSystemDetailList?: FaultSystemDetail[]
}

export interface FaultSystemDetail {
  systemId: string
  systemName?: string
  systemType?: string
  safetyHazardAlarmList?: SafetyHazard[]
  faultDeviceDetailList?: FaultDevice[]
}

export interface SafetyHazard {
  eventDesc?: string
  occurrenceTime?: string
  deviceName?: string
  /** JSON that lists pictures under `picUrlArray`. */
  payload?: string | null
}

export interface FaultDevice {
  deviceName?: string
  deviceCode?: string
  deviceId?: string
  /** Its type. */
  deviceTemplateCode?: string
  deviceStatusInfo?: DeviceStatusInfo
  deviceLatestAlarmInfo?: { eventDesc?: string } | null
}

export interface StationFaultsV2 {
  stationName?: string
  stationStatus?: { statusList?: number[] }
  warningDetail?: StationWarning | null
  safetyHazardAlarmList?: SafetyHazardV2[]
  inverterList?: FaultyInverter[]
}

export interface StationWarning {
  warningTypeName?: string
  eventOccurDate?: string
  /** A fraction: 0.85 is 85 %. */
  performanceRatio?: number
}

export interface SafetyHazardV2 {
  title?: string
  occurTime?: string
  payload?: string | null
}

export interface FaultyInverter {
  deviceName?: string
  code?: string
  thingId?: string
  alarmTitle?: string
  deviceStatusInfo?: DeviceStatusInfo
}

/** The PV strings of an inverter by its inputs, as they are configured and as they do. */
export interface InverterSeriesData {
  normalCount?: number
  fallingApartCount?: number
  unconnectedCount?: number
  inverterMPPTDataList?: InverterMpptData[]
}

export interface InverterMpptData {
  mpptNo: number
  /** A */
  current?: number
  /** V */
  voltage?: number
  currentIsOffline?: boolean
  voltageIsOffline?: boolean
  singleSeriesDatas: SingleSeriesData[]
}

export interface SingleSeriesData {
  number: number
  /** Configured as connected. */
  enable?: boolean
  /** Its current is too low. */
  fallingApartFlag?: boolean
  /** A */
  current?: number
  isOffline?: boolean
}

/** What a user saves. */
export interface MpptInfo {
  mpptNo: number
  seriesEnableInfoList: SeriesSwitch[]
}

export interface SeriesSwitch {
  number: number
  switchFlag: boolean
}

/** Which strings a user switched on and off by saving. */
export interface ConfigurationLogInfo {
  updateTime?: string
  updater?: string
  switchOnNumbers?: number[]
  switchOffNumbers?: number[]
}

type Measured = number | null

/** All that is known of one inverter or environmental tester. */
export interface DeviceDetailInfo {
  /** The serial number. */
  code?: string
  deviceName?: string
  thingId?: string
  deviceStatusInfo?: DeviceStatusInfo
  /** Minutes in its statistic status. */
  faultDuration?: Measured
  /** Since when it is in operation. */
  productTime?: string | null
  /** The alarms that last. */
  messageList?: { occurTimeStr?: string; messageText?: string }[] | null
  /** The measuring points that do not answer. */
  offlineTagList?: string[] | null

  // What an inverter measures
  /** W */
  activePower?: Measured
  /** var */
  reactivePower?: Measured
  /** ℃ */
  internalTemperature?: Measured
  /** V, A and Hz by phase */
  acVoltages?: Measured[] | null
  acCurrents?: Measured[] | null
  acFrequencies?: Measured[] | null
  /** Hz, of all phases */
  displayAcFrequency?: Measured
  /** kWh by day */
  generationAndTimeList?: DayPoint[] | null

  // What an environmental tester measures
  address?: string | null
  /** Weather code. */
  icon?: number | string | null
  /** ℃ of the air, and behind the panels */
  environmentTemp?: Measured
  innerTemperature?: Measured
  /** % */
  humidity?: Measured
  /** Degrees, m/s */
  windDirection?: Measured
  windSpeed?: Measured
  /** W/m² on the level, and on the panels: now, in the course of this day, and in total by day */
  irradiance?: Measured
  irrTilt?: Measured
  momentIrradiance?: DayPoint[] | null
  momentIrrTiltMoment?: DayPoint[] | null
  dayIrradiance?: DayPoint[] | null
  dayIrrTilt?: DayPoint[] | null
}

/** A figure of a day, or of a moment in it. */
export interface DayPoint {
  dateTime: string
  value?: Measured
}

/** The PV strings of an inverter by their keys: which are on, and the A that they give. */
export interface StringSwitchState {
  seriesSwitch?: Record<string, boolean>
  seriesCurrent?: Record<string, number | null>
}
