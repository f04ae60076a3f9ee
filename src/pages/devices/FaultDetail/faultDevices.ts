import type { DeviceStatusInfo, FaultDevice } from '@/services/endpoints/devices.records'
import { DEVICE_STATISTIC_STATUS_CODE_ENUM } from '@/utils/codes/status'

const { FAULT, ABNORMAL, OFFLINE } = DEVICE_STATISTIC_STATUS_CODE_ENUM

interface Troubled {
  deviceStatusInfo?: DeviceStatusInfo
}

const rankOf = ({ deviceStatusInfo }: Troubled) => {
  const status = deviceStatusInfo?.statisticStatus
  if (status === FAULT) return 0
  if (status === ABNORMAL) return 1
  return status === OFFLINE ? 3 : 2
}

/** Those of one status stay in their order. */
export const byGravity = (devices: readonly FaultDevice[]) =>
  [...devices].sort((one, other) => rankOf(one) - rankOf(other))

/** It runs, but gives too little. */
export const isOnlyInefficient = (device: Troubled) => rankOf(device) === 2

export function troubledSince(device: Troubled) {
  const { statisticTime, healthTime } = device.deviceStatusInfo ?? {}
  return (isOnlyInefficient(device) && healthTime) || statisticTime
}
