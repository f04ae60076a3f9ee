import type { System } from './stations'

/** Devices that make, keep or convert electricity; others only measure and report. */
export type DeviceType = 'Inverter' | 'EleStoringEquipment' | 'Store_PCS' | 'Store_BMS'

export interface Device {
  id: string
  system: System
  type: DeviceType
  name: string
}

/** kWp on one inverter, kWh in one cabinet. */
const INVERTER = 110
const CABINET = 215

const names: Record<DeviceType, string> = {
  Inverter: '逆变器',
  EleStoringEquipment: '储能一体柜',
  Store_PCS: '储能变流器',
  Store_BMS: '电池簇',
}

const inCabinet: DeviceType[] = ['EleStoringEquipment', 'Store_PCS', 'Store_BMS']

const typesIn = ({ type }: System): DeviceType[] =>
  type === 'DistributedPV' ? ['Inverter'] : type === 'Ess_Station' ? inCabinet : []

export function deviceCount(system: System) {
  if (system.type === 'DistributedPV') return Math.max(2, Math.ceil(system.capacity / INVERTER))
  return typesIn(system).length * Math.round(system.capacity / CABINET)
}

/** The devices of a system from one number up to another. */
export function devicesOf(system: System, from = 0, to = deviceCount(system)): Device[] {
  const types = typesIn(system)
  return Array.from({ length: Math.min(to, deviceCount(system)) - from }, (_, offset) => {
    const index = from + offset
    const type = types[index % types.length] ?? 'Inverter'
    return {
      id: `${system.id}${String(index + 1).padStart(3, '0')}`,
      system,
      type,
      name: `${1 + Math.floor(index / types.length)}#${names[type]}`,
    }
  })
}
