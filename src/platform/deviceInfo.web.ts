import Constants from 'expo-constants'
import type { Device, DeviceRecord } from './deviceInfo.types'
import { uuid } from './uuid'

export type { Device, DeviceRecord }

const ID_KEY = 'deviceId'

/** A browser has no id of its own; it gets one at the first visit. */
function browserId(): string {
  const known = localStorage.getItem(ID_KEY)
  if (known) return known
  const id = uuid()
  localStorage.setItem(ID_KEY, id)
  return id
}

/** Chrome 141 from "… Chrome/141.0.7390.54 Safari/537.36". */
function browserVersion(): { name: string; version: string } {
  const [, name, version] = /(Firefox|Edg|Chrome|Version)\/(\d+)/.exec(navigator.userAgent) ?? []
  return { name: name === 'Version' ? 'Safari' : (name ?? 'Browser'), version: version ?? '' }
}

export function device(): Device {
  const browser = browserVersion()
  return {
    appVersion: Constants.expoConfig?.version ?? '',
    appName: Constants.expoConfig?.name ?? '',
    bundleId: 'com.lumora.tavioapp.dev',
    uniqueId: browserId(),
    modelId: browser.name,
    brand: browser.name,
    deviceName: navigator.platform,
    systemName: 'Web',
    systemVersion: browser.version,
  }
}

export async function readDeviceRecord(): Promise<DeviceRecord> {
  const { appVersion, modelId, ...known } = device()
  return {
    appName: known.appName,
    brand: known.brand,
    bundleId: known.bundleId,
    deviceId: modelId,
    deviceName: known.deviceName,
    model: modelId,
    readableVersion: appVersion,
    systemName: known.systemName,
    systemVersion: known.systemVersion,
    uniqueId: known.uniqueId,
    userAgent: navigator.userAgent,
    version: appVersion,
    isLandscape: window.innerWidth > window.innerHeight,
    type: 'Handset',
  }
}
