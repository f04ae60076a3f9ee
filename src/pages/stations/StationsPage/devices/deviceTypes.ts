import { DEVICE_CODE_ENUM, DEVICE_CODE_MAP } from '@/utils/codes/device'

const { Inverter, EleStoringEquipment, StoreBMS, StorePCS } = DEVICE_CODE_ENUM
const { Camera, EnvironmentalTester, TerminalCollector } = DEVICE_CODE_ENUM

const optionsOf = (...types: string[]) =>
  types.map((value) => ({ label: DEVICE_CODE_MAP[value]?.name ?? value, value }))

/** The kinds of devices to filter by, in their groups. */
export const deviceTypeGroups = [
  { title: '生产设备', options: optionsOf(Inverter, EleStoringEquipment, StoreBMS, StorePCS) },
  { title: '辅助设备', options: optionsOf(Camera, EnvironmentalTester, TerminalCollector) },
]
