import address from '@/assets/img/state-item/address.png'
import health from '@/assets/img/state-item/health.png'
import property from '@/assets/img/state-item/property.png'
import running from '@/assets/img/state-item/run.png'
import type { DeviceListEntry } from '@/services/endpoints/devices.records'
import { DEVICE_CODE_ENUM, strategyNames } from '@/utils/codes/device'
import { DEVICE_HEALTH_STATUS_MAP } from '@/utils/codes/status'

interface SpecialInfo {
  label: string
  icon: number
  read: (device: DeviceListEntry) => { text?: string; color?: string }
}

const attribute: SpecialInfo = { label: '属性', icon: property, read: (device) => ({ text: device.attribute }) }

/** What only devices of one type have to tell. */
export const DEVICE_SPECIAL_INFO_MAP: Readonly<Record<string, SpecialInfo>> = {
  [DEVICE_CODE_ENUM.Inverter]: {
    label: '健康度',
    icon: health,
    read({ healthLevel }) {
      const { label, color } = DEVICE_HEALTH_STATUS_MAP[healthLevel ?? ''] ?? {}
      return { text: label, color }
    },
  },
  [DEVICE_CODE_ENUM.EleStoringEquipment]: {
    label: '运行策略',
    icon: running,
    read: ({ workMode }) => ({ text: strategyNames(workMode) }),
  },
  [DEVICE_CODE_ENUM.TerminalCollector]: attribute,
  [DEVICE_CODE_ENUM.DataCollector]: attribute,
  [DEVICE_CODE_ENUM.ElectricMeter]: attribute,
  [DEVICE_CODE_ENUM.EnvironmentalTester]: {
    label: '地址',
    icon: address,
    read: (device) => ({ text: device.address }),
  },
}
