import type { ImageSourcePropType } from 'react-native'
import cabinet from '@/assets/img/device/icon-eleStoringEquipment.png'
import battery from '@/assets/img/device/icon-storeBMS.png'
import converter from '@/assets/img/device/icon-storePCS.png'
import collector from '@/assets/img/device/icon-terminalCollector.png'
import type { StorageDeviceStatistic } from '@/services/endpoints/storage.records'
import { DEVICE_CODE_ENUM as Device } from '@/utils/codes/device'
import {
  GROUP_INVERTER_STATUS_COLOR_MAP,
  GROUP_NOT_INVERTER_STATUS,
  GROUP_NOT_INVERTER_STATUS_COLOR_MAP,
  DEVICE_STATISTIC_STATUS_CODE_ENUM as Status,
} from '@/utils/codes/status'
import { entriesOf } from '@/utils/entriesOf'

export interface DeviceKind {
  title: string
  picture?: ImageSourcePropType
  /** Its codes in the list of devices. */
  codes?: readonly string[]
  /** Devices that store tell more than whether they are there. */
  stores?: boolean
}

/** By the platform's names. */
const DEVICE_TYPE_TEXT: Readonly<Record<string, DeviceKind>> = {
  cabinet: { title: '储能一体柜', picture: cabinet, codes: [Device.EleStoringEquipment], stores: true },
  pcs: { title: '储能变流器', picture: converter, codes: [Device.StorePCS], stores: true },
  bms: { title: '电池簇', picture: battery, codes: [Device.StoreBMS], stores: true },
  dataCollector: {
    title: '智能能效采集终端',
    picture: collector,
    codes: [Device.DataCollector, Device.TerminalCollector],
  },
  vedioChannel: { title: '摄像头', codes: [Device.Camera] },
}

/** The counters of storing devices, from left to right. */
const GROUP_STORAGE_STATUS = ['working', 'fault', 'standyby', 'other'] as const

const counted = {
  working: [Status.WORKING],
  fault: [Status.FAULT],
  standyby: [Status.STANDBY],
  other: [Status.OFFLINE, Status.STOPPAGE, Status.ABNORMAL],
  offline: [Status.OFFLINE],
} satisfies Record<string, Status[]>

/** What a storage usually has, before its own devices are known. */
export const usualDevices: StorageDeviceStatistic = {
  deviceStatisticList: Object.keys(DEVICE_TYPE_TEXT).map((deviceType) => ({ deviceType })),
}

export function deviceGroups({ deviceStatisticList }: StorageDeviceStatistic = {}) {
  return entriesOf(deviceStatisticList).map(({ deviceType, deviceBasicInfoList }) => {
    const kind = DEVICE_TYPE_TEXT[deviceType] ?? { title: '其他设备' }
    const keys = kind.stores ? GROUP_STORAGE_STATUS : GROUP_NOT_INVERTER_STATUS
    const colors = kind.stores ? GROUP_INVERTER_STATUS_COLOR_MAP : GROUP_NOT_INVERTER_STATUS_COLOR_MAP
    const devices = entriesOf(deviceBasicInfoList)
    return {
      ...kind,
      deviceType,
      counters: keys.map((key) => {
        const statuses: readonly number[] = counted[key]
        const count = devices.filter(({ statisticStatus }) => statuses.includes(Number(statisticStatus))).length
        return { key, count, color: colors[key], statuses }
      }),
    }
  })
}
