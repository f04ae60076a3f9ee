import type {
  ConfigurationLogInfo,
  ControlButtonState,
  ControlledSystem,
  DayPoint,
  DeviceCounts,
  DeviceDetailInfo,
  DeviceListEntry,
  DevicePage,
  DeviceStatusTotal,
  InverterSeriesData,
  SeriesSwitch,
  StationFaults,
  StationFaultsV2,
} from './devices.records'
import type { PageResult } from './paging'
import type {
  BatterySystemInfo,
  PcsDetail,
  StorageAlarm,
  StorageCabinetInfo,
  StorageDeviceCurve,
  StorageDeviceElectricity,
  SubSystemMonitorData,
} from './storage.records'
import { get, post, put } from './types'

/** Device list, status summary, alarm device types. */
export const device = {
  prefix: '/api/varn-v2-tavio-app',
  list: post<PageResult<DeviceListEntry>>('device/v1/list'),
  summary: get<DeviceStatusTotal[]>('device/v1/status/summary'),
  type: get<{ dataList?: { deviceName?: string; deviceCode?: string }[] }>('monitor/system/v1/alarms/device/type'),
}

/** Device page and counts. */
export const v4devices = {
  prefix: '/api/varn-tavio-app/v4/devices/',
  devicesPage: post<DevicePage>('page'),
  devicesCount: get<DeviceCounts>('station/{station_id}/type/count'),
}

/** Inverter and environment device detail. */
export const deviceDetail = {
  prefix: '/api/varn-tavio-app/v4/',
  getInverterDetail: get<DeviceDetailInfo>('devices/inverter/{code}/detail'),
  getTemp: get<{ dataList?: DayPoint[] }>('devices/environment/temp/{code}'),
  getEnvironmentDetail: get<DeviceDetailInfo>('devices/environment/{code}/detail'),
  getPowerCurve: get<{ dataList?: DayPoint[] }>('devices/power/curve/{code}'),
}

/** Energy-storage device. */
export const deviceStorage = {
  prefix: '/api/varn-v2-tavio-app',
  alarms: get<StorageAlarm[]>('device/storage/v1/{id}/alarms'),
  basicInfo: get<StorageCabinetInfo>('device/storage/v1/{id}/basic_info'),
  curve: post<StorageDeviceCurve>('device/storage/v1/{id}/curve'),
  electricityData: post<StorageDeviceElectricity>('device/storage/v1/{id}/electricity_data'),
  subSystemMonitor: get<SubSystemMonitorData>('device/storage/v1/{id}/subSystem_monitor'),
}

/** Storage converter (PCS). */
export const pcs = {
  prefix: '/api/varn-v2-tavio-app',
  alarms: get<StorageAlarm[]>('device/pcs/v1/device/pcs_id/{id}/alarms'),
  details: get<PcsDetail>('device/pcs/v1/device/pcs_id/{id}/details'),
  curve: post<StorageDeviceCurve>('device/pcs/v1/{id}/curve'),
  electricityData: post<StorageDeviceElectricity>('device/pcs/v1/{id}/electricity_data'),
}

/** Battery system. */
export const batterySystem = {
  prefix: '/api/varn-v2-tavio-app',
  alarms: get<PageResult<StorageAlarm>>('device/battery_system/v1/alarms'),
  info: get<BatterySystemInfo>('device/battery_system/v1/info'),
}

/** Inverter strings. */
export const series = {
  prefix: '/api/varn-tavio-app/v2',
  data: get<InverterSeriesData>('inverter/{inverterId}/series/data'),
  logs: get<{ configurationLogInfos?: ConfigurationLogInfo[] }>('inverter/{inverterId}/series/configuration/logs'),
  configurations: put<void>('inverter/{inverterId}/series/configurations'),
  fullConfigurations: put('inverter/{invertId}/series/full_configurations'),
  update: put('inverter/{invertId}/series/numbers/{number}'),
  smartConfigurations: get<{ smartConfigureSeriesInfos?: SeriesSwitch[] }>(
    'inverter/{inverterId}/series/smart_configurations',
  ),
}

/** Inverter remote on/off. */
export const control = {
  prefix: '/api/varn-v2-tavio-app',
  update: post<void>('inverter/control/command/down/{password}'),
  list: post<Pick<DevicePage, 'inverterList'>>('inverter/control/device/list'),
  pvSystem: get<{ dataList?: ControlledSystem[] }>('inverter/control/{stationId}/pv_system'),
  button: get<ControlButtonState>('inverter/control/{thingId}/button'),
}

/** Station fault detail. */
export const fault = {
  prefix: '/api/varn-tavio-app',
  show: post('v4/fault_station/detail'),
  detail: post<StationFaultsV2>('v5/fault_station/{stationId}/detail'),
}

/** Station fault detail. */
export const newFault = {
  prefix: '/api/varn-v2-tavio-app',
  detail: post<StationFaults>('fault/station/v1/{stationId}/detail'),
}
