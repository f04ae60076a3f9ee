import type { System } from './stations'

/** Devices that make, keep or convert electricity; others only measure and report. */
export type ProductionDeviceType = 'Inverter' | 'EleStoringEquipment' | 'Store_PCS' | 'Store_BMS'

export interface Device {
  id: string
  system: System
  type: ProductionDeviceType
  name: string
}

/** kWp on one inverter, kWh in one cabinet. */
const INVERTER = 110
const CABINET = 215

const inCabinet = { EleStoringEquipment: '储能一体柜', Store_PCS: '储能变流器', Store_BMS: '电池簇' }

/** How many production devices of each type a system has. */
function inventory({ type, capacity }: System): [ProductionDeviceType, string, count: number][] {
  if (type === 'DistributedPV') return [['Inverter', '逆变器', Math.max(2, Math.ceil(capacity / INVERTER))]]
  if (type === 'Charging_Station') return []
  return Object.entries(inCabinet).map(([code, name]) => [
    code as ProductionDeviceType,
    name,
    Math.round(capacity / CABINET),
  ])
}

export const deviceCount = (system: System) => inventory(system).reduce((sum, [, , count]) => sum + count, 0)

export const devicesOf = (system: System): Device[] =>
  inventory(system)
    .flatMap(([type, name, count]) =>
      Array.from({ length: count }, (_, index) => ({ type, name: `${index + 1}#${name}` })),
    )
    .map((device, index) => ({ ...device, system, id: `${system.id}${String(index + 1).padStart(3, '0')}` }))
