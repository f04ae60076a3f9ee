import charge from '@/assets/img/system/charge.png'
import ess from '@/assets/img/system/ess.png'
import pv from '@/assets/img/system/pv.png'

export enum SYSTEM_TYPE_ENUM {
  DistributedPV = 'DistributedPV',
  EssStation = 'Ess_Station',
  ChargingStation = 'Charging_Station',
}

export const SYSTEM_TYPE_MAP: Readonly<Record<string, { name: string; icon: number }>> = {
  [SYSTEM_TYPE_ENUM.DistributedPV]: { name: '光伏', icon: pv },
  [SYSTEM_TYPE_ENUM.EssStation]: { name: '储能', icon: ess },
  [SYSTEM_TYPE_ENUM.ChargingStation]: { name: '充电桩', icon: charge },
}
