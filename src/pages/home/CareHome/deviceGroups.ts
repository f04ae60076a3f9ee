import type { DeviceStatusOverview } from '@/services/endpoints/home.records'
import { DEVICE_STATUS_COLOR_ENUM } from '@/utils/codes/status/colors'
import { DEVICE_STATISTIC_STATUS_CODE_ENUM as Status } from '@/utils/codes/status/enums'
import { entriesOf } from '@/utils/entriesOf'
import { s2n } from '@/utils/number'

/** Stands for every status that is not shown by itself. */
const OTHERS = 9999

export const statuMap: Readonly<Record<number, string>> = {
  [Status.WORKING]: '运行',
  [Status.STANDBY]: '待机',
  [Status.FAULT]: '故障',
  [Status.STOPPAGE]: '停机',
  [Status.DORMANCY]: '休眠',
  [Status.OFFLINE]: '离线',
  [Status.ABNORMAL]: '异常',
  [OTHERS]: '其他',
}

/** In the order in which they are shown. */
const groups = [Status.WORKING, Status.FAULT, Status.ABNORMAL, OTHERS] as const
export type DeviceGroup = (typeof groups)[number]

const { GREEN, ORANGE, GREY } = DEVICE_STATUS_COLOR_ENUM

export const colorMap: Readonly<Record<DeviceGroup, string>> = {
  [Status.WORKING]: GREEN,
  [Status.FAULT]: '#FF4F45',
  [Status.ABNORMAL]: ORANGE,
  [OTHERS]: GREY,
}

/** By which statuses the list of devices is filtered. */
export const navigateMap: Readonly<Record<DeviceGroup, readonly Status[]>> = {
  [Status.WORKING]: [Status.WORKING],
  [Status.FAULT]: [Status.FAULT],
  [Status.ABNORMAL]: [Status.ABNORMAL],
  [OTHERS]: [Status.STANDBY, Status.STOPPAGE, Status.DORMANCY, Status.OFFLINE],
}

const isGroup = (status: number): status is DeviceGroup => status !== OTHERS && status in colorMap

export function countGroups(summary?: DeviceStatusOverview['productionStatusSummary'] | null) {
  const counts: Record<DeviceGroup, number> = {
    [Status.WORKING]: 0,
    [Status.FAULT]: 0,
    [Status.ABNORMAL]: 0,
    [OTHERS]: 0,
  }
  for (const { status, totalCount } of entriesOf(summary)) {
    const count = s2n(totalCount) ?? 0
    if (isGroup(status)) counts[status] = count
    else counts[OTHERS] += count
  }
  return groups.map((group) => ({ group, count: counts[group] }))
}
