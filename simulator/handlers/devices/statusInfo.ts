import type { DeviceStatusInfo } from '@/services/endpoints/devices.records'
import { MINUTE, type Moment, timeText } from '../../world/clock'
import type { DeviceStatus } from '../../world/condition'

/** How a device is, as all its records tell it. */
export function statusInfo({ since, incidents, ...status }: DeviceStatus): DeviceStatusInfo {
  const { statisticStatus, runningStatus, communicateStatus, healthStatus } = status
  const inefficient = incidents.find(({ trouble }) => trouble === 'inefficient')
  return {
    statisticStatus,
    runningStatus,
    communicateStatus,
    healthStatus,
    statisticTime: timeText(since),
    healthTime: timeText(inefficient?.start ?? since),
  }
}

/** Whole minutes. */
export const minutesSince = (moment: Moment, now: Moment) => Math.floor((now - moment) / MINUTE)
