import type { DeviceListEntry } from '@/services/endpoints/devices.records'
import { DEVICE_CODE_ENUM } from '@/utils/codes/device'
import {
  type Figure,
  generateConvert,
  temperatureConvert,
  unitConvertActivePower,
  unitConvertReactivePower,
} from '@/utils/convert'
import type { UnitValue } from '@/utils/convert/ladder'
import { fixed } from '@/utils/convert/values'
import { MISSING, s2n } from '@/utils/number'

interface DeviceFigure {
  label: string
  value: string
  unit: string
}

type Read = (device: DeviceListEntry) => DeviceFigure

const energy =
  (label: string, field: 'dayE' | 'epDay' | 'eDay'): Read =>
  (device) => {
    const [value, unit]: Figure = generateConvert(device[field])
    return { label, value, unit }
  }

const plain =
  (label: string, unit: string, read: (device: DeviceListEntry) => string): Read =>
  (device) => ({ label, value: read(device), unit })

/** From thousands of the unit. */
const power =
  (label: string, field: 'p' | 'q', convert: (value: unknown) => UnitValue): Read =>
  (device) => {
    const thousands = s2n(device[field])
    const { value, unit } = convert(thousands === undefined ? undefined : 1000 * thousands)
    return { label, value: String(value), unit }
  }

const activePower = power('有功功率', 'p', unitConvertActivePower)
const reactivePower = power('无功功率', 'q', unitConvertReactivePower)
const soc = plain('SOC', '%', (device) => String(device.soc ?? MISSING))
const collected = [activePower, reactivePower, energy('日上行电量', 'dayE')]

/** What is told of a device, by its type. */
const figures: Readonly<Record<string, readonly Read[]>> = {
  [DEVICE_CODE_ENUM.Inverter]: [activePower, reactivePower, energy('今日发电量', 'dayE')],
  [DEVICE_CODE_ENUM.EleStoringEquipment]: [
    activePower,
    soc,
    plain('柜内温度', '℃', ({ tIn }) => temperatureConvert(tIn)[0]),
  ],
  [DEVICE_CODE_ENUM.TerminalCollector]: collected,
  [DEVICE_CODE_ENUM.DataCollector]: collected,
  [DEVICE_CODE_ENUM.ElectricMeter]: collected,
  [DEVICE_CODE_ENUM.StorePCS]: [activePower, energy('今日充电量', 'epDay'), energy('今日放电量', 'eDay')],
  [DEVICE_CODE_ENUM.EnvironmentalTester]: [
    plain('水平辐照瞬时值', 'W/m²', ({ irradiance }) => fixed(irradiance)),
    plain('倾斜辐照瞬时值', 'W/m²', ({ irrTilt }) => fixed(irrTilt)),
    plain('温度', '℃', ({ temperature }) => temperatureConvert(temperature)[0]),
  ],
  [DEVICE_CODE_ENUM.StoreBMS]: [
    plain('平均温度', '℃', ({ tIn }) => temperatureConvert(tIn)[0]),
    soc,
    plain('SOH', '%', ({ soh }) => String(soh ?? MISSING)),
  ],
}

export const figuresOf = (device: DeviceListEntry) => (figures[device.typeCode ?? ''] ?? []).map((read) => read(device))
