import type {
  CleanRecommend,
  DeviceTopology,
  InverterRunningData,
  ParkElectricityData,
  ParkEnergyBasic,
  ParkPowerCurveData,
  PeriodElectricityList,
  PfMonthDetail,
  SystemStatusSummary,
  TheoryElectricRecord,
  TheoryPowerCurves,
} from './monitoring.records'
import type {
  DeviceStatusSummary,
  PvSystemRunningData,
  StationDayEnergy,
  StationPowerDay,
  SystemDayEnergy,
  SystemMonthEnergy,
  SystemPowerDay,
  SystemRunHealth,
} from './pvMonitor.records'
import type {
  BatteryAnalysis,
  BatteryTreeNode,
  StorageBasicInfo,
  StorageDeviceCurve,
  StorageDeviceStatistic,
  StorageElectricityDay,
} from './storage.records'
import { get, post } from './types'

/** Station monitoring. */
export const monitor = {
  prefix: '/api',
  power: get('report/app/v3/station/power/{stationId}'),
  runningData: get<InverterRunningData>('varn-tavio-app/v2/devices/inverter/running_data'),
  gen: post<StationDayEnergy>('varn-tavio-app/v1/theoretical/permission/electricity'),
  withToday: get<StationPowerDay>('varn-tavio-app/v1/theoretical/power/station_id/{stationId}/with_today'),
  thirtydaysrunhealthy: get('varn-v2-tavio-app/operation/analysis/v1/{stationId}/thirty_days_run_healthy'),
}

/** PV system run. */
export const pvMonitor = {
  prefix: '/api/varn-v2-tavio-app',
  eDay: post<SystemDayEnergy>('pv/run/v1/e_day'),
  eMonth: post<SystemMonthEnergy>('pv/run/v1/e_month'),
  powerDay: post<SystemPowerDay>('pv/run/v1/power_day'),
  summary: post('pv/run/v1/{id}/alarms/summary'),
  inverterData: get('pv/run/v1/{id}/devices/inverter_data'),
  devicesRunningData: get<DeviceStatusSummary>('pv/run/v1/{id}/devices/running_data'),
  pvMonitorAlarmCount: get<number>('monitor/system/v1/alarm/{id}'),
  sysRunningData: get<PvSystemRunningData>('pv/run/v1/{id}/sys/running_data'),
  thirtyDaysRunHealthy: get<SystemRunHealth>('operation/analysis/v1/{id}/thirty_days_run_healthy'),
  pfMonthDetail: get<PfMonthDetail>('work_modes/power_factor/better/v1/station/{id}/month/detail'),
  cleanRecommends: get<CleanRecommend>('work_modes/clean_analysis/v1/stations/{id}/basic'),
}

/** Energy-storage system run. */
export const storageMonitor = {
  prefix: '/api/varn-v2-tavio-app',
  basicInfo: get<StorageBasicInfo>('storage/run/v1/{id}/basic_info'),
  analyze: get<BatteryAnalysis>('storage/run/v1/{id}/battery/analyze'),
  tree: get<{ dataList?: BatteryTreeNode[] }>('storage/run/v1/{id}/battery/tree'),
  statistic: get<StorageDeviceStatistic>('storage/run/v1/{id}/device/statistic'),
  electricity: post<{ electricityList?: StorageElectricityDay[] }>('storage/run/v1/{id}/electricity'),
  powerCurve: post<StorageDeviceCurve>('storage/run/v1/{id}/power_curve'),
  statusSummary: get<SystemStatusSummary>('monitor/system/v1/{id}/status/summary'),
}

/** Load (power use) run. */
export const run = {
  prefix: '/api/varn-v2-tavio-app',
  basicData: get<ParkEnergyBasic>('load/run/v1/{stationId}/basic_data'),
  powerCurve: get<{ stationCurveData?: ParkPowerCurveData }>('load/run/v1/{stationId}/power_curve'),
  electricity: post<ParkElectricityData>('load/run/v1/{stationId}/electricity'),
}

/** Load run by node and period. */
export const stationV3Run = {
  prefix: '/api/varn-v2-tavio-app',
  basicData: get('load/run/v1/{id}/basic_data'),
  electricity: post('load/run/v1/{id}/electricity'),
  powerFactor: post('load/run/v1/{id}/node/power_factor'),
  electricityPeriod: post<PeriodElectricityList>('load/run/v1/{id}/period/electricity'),
  powerCurve: get('load/run/v1/{id}/{type}/power_curve'),
  product: get('tenant/product'),
}

/** PV topology devices and PV run figures. */
export const pvTopology = {
  prefix: '/api/varn-v2-tavio-app',
  devices: post<DeviceTopology>('pv/run/stations/{id}/topology/devices'),
  eDay: post<SystemDayEnergy>('pv/run/v1/e_day'),
  eMonth: post<SystemMonthEnergy>('pv/run/v1/e_month'),
  powerDay: post<SystemPowerDay>('pv/run/v1/power_day'),
  summary: post('pv/run/v1/{id}/alarms/summary'),
  inverterData: get('pv/run/v1/{id}/devices/inverter_data'),
  runningDevicesData: get<DeviceStatusSummary>('pv/run/v1/{id}/devices/running_data'),
  runningData: get<PvSystemRunningData>('pv/run/v1/{id}/sys/running_data'),
}

/** Theoretical power and electricity. */
export const theories = {
  prefix: '/api/varn-tavio-app/v1/',
  powers: get<TheoryPowerCurves>('theoretical/power/station_id/{station_id}'),
  electricityCurves: post<{ dataList?: TheoryElectricRecord[] }>('theoretical/electricity'),
}
