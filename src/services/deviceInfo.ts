import { device } from '@/platform/deviceInfo'

/** The device as every request names it. */
export interface DeviceInfo {
  appVersion: string
  appName: string
  uuid: string
  /** Of the model, not of the device. */
  deviceId: string
  deviceName: string
  os: string
}

let known: DeviceInfo | undefined

export function getDeviceInfo(): DeviceInfo {
  if (!known) {
    const { appVersion, appName, uniqueId, modelId, brand, deviceName, systemName, systemVersion } = device()
    known = {
      appVersion,
      appName,
      uuid: uniqueId,
      deviceId: modelId,
      deviceName: `${brand} ${deviceName}`,
      os: `${systemName}-${systemVersion}`,
    }
  }
  return known
}

/** Headers hold plain ASCII only, but people give their phones Chinese names. */
const ascii = (text: string) => text.replace(/[^\x20-\x7e]+/g, encodeURIComponent)

/** The device as requests name it. */
export const deviceHeaders = (): Record<string, string> =>
  Object.fromEntries(Object.entries(getDeviceInfo()).map(([name, value]) => [name, ascii(value)]))
