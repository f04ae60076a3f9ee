import { STATUS_TXT } from '@/utils/codes/status/colors'

/** How an inverter is, in words and in the colour of its state. */
const statuses = {
  fault: { label: '故障', color: STATUS_TXT.red },
  abnormal: { label: '离线', color: STATUS_TXT.gray },
  dormancy: { label: '休眠', color: STATUS_TXT.yellow },
  working: { label: '运行', color: STATUS_TXT.green },
} as const

/** Whoever knows the device as an inverter is told that it is abnormal; for all others it is offline. */
export function statusOf(deviceStatus = '', deviceType?: string) {
  if (!Object.hasOwn(statuses, deviceStatus)) return undefined
  const status = statuses[deviceStatus as keyof typeof statuses]
  return deviceStatus === 'abnormal' && deviceType === 'inverter' ? { ...status, label: '异常' } : status
}
