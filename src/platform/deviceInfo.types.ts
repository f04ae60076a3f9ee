/** What is known of the phone and the app without waiting. */
export interface Device {
  appVersion: string
  appName: string
  /** "com.lumora.tavioapp" or the id of a test edition. */
  bundleId: string
  uniqueId: string
  /** The maker's id of the model, such as "iPhone15,2". */
  modelId: string
  brand: string
  /** The name that the user gave the phone. */
  deviceName: string
  systemName: string
  systemVersion: string
}

/** All that page views tell of the device, in the order in which it is sent. Unknown values are absent. */
export interface DeviceRecord {
  appName?: string
  os?: string
  brand?: string
  buildNumber?: string
  bundleId?: string
  carrier?: string
  deviceId?: string
  deviceName?: string
  /** Milliseconds since 1970. */
  firstInstallTime?: number
  manufacturer?: string
  model?: string
  readableVersion?: string
  systemName?: string
  systemVersion?: string
  buildId?: string
  uniqueId?: string
  userAgent?: string
  version?: string
  isAirplaneMode?: boolean
  isBatteryCharging?: boolean
  isEmulator?: boolean
  isTablet?: boolean
  isLandscape?: boolean
  hasGms?: boolean
  hasHms?: boolean
  hasNotch?: boolean
  type?: string
}
