import type { DeviceDetailInfo } from '@/services/endpoints/devices.records'
import {
  DEVICE_COMMUNICATE_STATUS_MAP,
  DEVICE_HEALTH_STATUS_MAP,
  DEVICE_RUNNING_STATUS_CODE_ENUM,
  DEVICE_RUNNING_STATUS_MAP,
  DEVICE_STATISTIC_STATUS_MAP,
  type StatusStyle,
} from '@/utils/codes/status'
import { timeFormatNew } from '@/utils/convert'
import { MISSING } from '@/utils/number'

interface StatusFact {
  name: string
  value: string
  color?: string
}

const { WORKING, LIMIT } = DEVICE_RUNNING_STATUS_CODE_ENUM

const fact = (name: string, { label = MISSING, color }: Partial<StatusStyle> = {}): StatusFact => ({
  name,
  value: label,
  color,
})

/** How a device is and for how long, as far as that says something about its kind. */
export function statusFacts(
  deviceType: string,
  { deviceStatusInfo, faultDuration }: Pick<DeviceDetailInfo, 'deviceStatusInfo' | 'faultDuration'>,
): StatusFact[] {
  const { statisticStatus = '', runningStatus = '', communicateStatus = '', healthStatus = '' } = deviceStatusInfo ?? {}
  const status = DEVICE_STATISTIC_STATUS_MAP[statisticStatus]
  const running = DEVICE_RUNNING_STATUS_MAP[runningStatus]
  const isInverter = deviceType === 'inverter'
  const isWorking = runningStatus === WORKING || runningStatus === LIMIT
  const facts: StatusFact[] = []
  if (status && faultDuration !== undefined)
    facts.push({
      name: `${status.label}持续`,
      value: timeFormatNew(Math.trunc(faultDuration ?? 0)),
      color: '#FF4848',
    })
  if (isInverter && isWorking) facts.push(fact('健康度', DEVICE_HEALTH_STATUS_MAP[healthStatus]))
  if (isInverter && running) facts.push(fact('运行状态', running))
  facts.push(fact('通讯状态', DEVICE_COMMUNICATE_STATUS_MAP[communicateStatus]))
  return facts
}
