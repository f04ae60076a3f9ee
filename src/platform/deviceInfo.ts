import * as Info from 'react-native-device-info'
import type { Device, DeviceRecord } from './deviceInfo.types'

export type { Device, DeviceRecord }

/** Nothing is read from the phone before this is called: the user must have agreed to it. */
export const device = (): Device => ({
  appVersion: Info.getVersion(),
  appName: Info.getApplicationName(),
  bundleId: Info.getBundleId(),
  uniqueId: Info.getUniqueIdSync(),
  modelId: Info.getDeviceId(),
  brand: Info.getBrand(),
  deviceName: Info.getDeviceNameSync(),
  systemName: Info.getSystemName(),
  systemVersion: Info.getSystemVersion(),
})

export const readDeviceRecord = async (): Promise<DeviceRecord> => ({
  appName: Info.getApplicationName(),
  os: await Info.getBaseOs(),
  brand: Info.getBrand(),
  buildNumber: Info.getBuildNumber(),
  bundleId: Info.getBundleId(),
  carrier: await Info.getCarrier(),
  deviceId: Info.getDeviceId(),
  deviceName: await Info.getDeviceName(),
  firstInstallTime: await Info.getFirstInstallTime(),
  manufacturer: await Info.getManufacturer(),
  model: Info.getModel(),
  readableVersion: Info.getReadableVersion(),
  systemName: Info.getSystemName(),
  systemVersion: Info.getSystemVersion(),
  buildId: await Info.getBuildId(),
  uniqueId: await Info.getUniqueId(),
  userAgent: await Info.getUserAgent(),
  version: Info.getVersion(),
  isAirplaneMode: await Info.isAirplaneMode(),
  isBatteryCharging: await Info.isBatteryCharging(),
  isEmulator: await Info.isEmulator(),
  isTablet: Info.isTablet(),
  isLandscape: await Info.isLandscape(),
  hasGms: await Info.hasGms(),
  hasHms: await Info.hasHms(),
  hasNotch: Info.hasNotch(),
  type: Info.getDeviceType(),
})
