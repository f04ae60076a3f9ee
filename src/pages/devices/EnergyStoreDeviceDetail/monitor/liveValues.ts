import type { ImageSourcePropType } from 'react-native'
import powerIcon from '@/assets/img/storage/active-power.png'
import chargeIcon from '@/assets/img/storage/charge.png'
import dischargeIcon from '@/assets/img/storage/discharge.png'
import healthIcon from '@/assets/img/storage/health.png'
import temperatureIcon from '@/assets/img/storage/inside-temperature.png'
import levelIcon from '@/assets/img/storage/level.png'
import type { BatterySystemInfo, PcsDetail } from '@/services/endpoints/storage.records'
import { figure } from '../figure'

export interface LiveValue {
  label: string
  value: string
  unit: string
  icon: ImageSourcePropType
}

const energyToday = (charged: unknown, discharged: unknown): LiveValue[] => [
  { label: '今日充电量', value: figure(charged), unit: 'kWh', icon: chargeIcon },
  { label: '今日放电量', value: figure(discharged), unit: 'kWh', icon: dischargeIcon },
]

export const converterValues = (converter: PcsDetail): LiveValue[] => [
  { label: '实时功率', value: figure(converter.activePower, { times: 1 / 1000 }), unit: 'kW', icon: powerIcon },
  { label: '内部温度', value: figure(converter.internalTemperature), unit: '℃', icon: temperatureIcon },
  ...energyToday(converter.chargeCapacity, converter.dischargeCapacity),
]

export const batteryValues = (battery: BatterySystemInfo): LiveValue[] => [
  { label: 'SOC', value: figure(battery.soc), unit: '%', icon: levelIcon },
  { label: 'SOH', value: figure(battery.soh), unit: '%', icon: healthIcon },
  ...energyToday(battery.todayCharge, battery.todayDischarge),
]
