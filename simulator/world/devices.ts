import type { Moment } from './clock'
import { inTurn } from './random'
import type { System } from './stations'

/** These make, keep or convert electricity and are counted as production devices; … */
export type ProductionType = 'Inverter' | 'EleStoringEquipment' | 'Store_PCS' | 'Store_BMS'
/** … these only measure and report. */
export type MeasuringType = 'ElectricMeter' | 'TerminalCollector' | 'EnvironmentalTester' | 'Camera'
export type DeviceType = ProductionType | MeasuringType

export interface Device {
  id: string
  system: System
  type: DeviceType
  name: string
  /** The serial number. Unless somebody has entered it, it ends in the id. */
  code: string
  maker: string
  model: string
  /** W */
  ratedPower: number
  since: Moment
  /** The id of the device above it: a meter, a collector, or the cabinet in which it stands. */
  parent?: string
}

/** kWp on one inverter, kWh in one cabinet. */
const INVERTER = 110
const CABINET = 215

/** Large systems are bought from more than one maker, so many devices from each. */
const FROM_ONE_MAKER = 16

/** So many production devices report to one collector. */
const COLLECTED = 6

/** Devices that only measure are numbered from here. */
const MEASURING = 900

interface Kind {
  name: string
  ratedPower: number
  models: readonly (readonly [maker: string, model: string])[]
}

export const deviceKinds: Record<DeviceType, Kind> = {
  Inverter: {
    name: '逆变器',
    ratedPower: 110_000,
    models: [
      ['曦澜电气', 'XL-110K'],
      ['越明电源', 'YM110-T3'],
    ],
  },
  EleStoringEquipment: { name: '储能一体柜', ratedPower: 100_000, models: [['砺恒储能', 'LH-215C']] },
  Store_PCS: { name: '储能变流器', ratedPower: 100_000, models: [['越明电源', 'YM-PCS100']] },
  Store_BMS: { name: '电池簇', ratedPower: 100_000, models: [['砺恒储能', 'LH-B215']] },
  ElectricMeter: { name: '并网表', ratedPower: 0, models: [['恒测仪表', 'HC-3300']] },
  TerminalCollector: { name: '采集器', ratedPower: 0, models: [['云栈物联', 'YZ-T6']] },
  EnvironmentalTester: { name: '环测仪', ratedPower: 0, models: [['恒测仪表', 'HC-E7']] },
  Camera: { name: '摄像头', ratedPower: 0, models: [['云栈物联', 'YZ-V2']] },
}

const inCabinet: ProductionType[] = ['EleStoringEquipment', 'Store_PCS', 'Store_BMS']
export const productionTypes: ProductionType[] = ['Inverter', ...inCabinet]

/** The kinds of production devices in a system. Of each it has as many as of the others. */
export const productionIn = ({ type }: System): readonly ProductionType[] =>
  type === 'DistributedPV' ? ['Inverter'] : type === 'Ess_Station' ? inCabinet : []

const enteredIn = ({ entered = [] }: System, type: DeviceType) => entered.filter((one) => one.type === type)

/** Devices of one type, or all production devices. */
export function deviceCount(system: System, type?: DeviceType): number {
  const kinds = productionIn(system)
  const entered = (own: DeviceType) => enteredIn(system, own).length
  const each =
    system.type === 'DistributedPV'
      ? entered('Inverter') || Math.ceil(system.capacity / INVERTER)
      : system.capacity / CABINET
  const all = kinds.length * Math.round(each)
  if (type === undefined || all === 0) return all
  if (type === 'TerminalCollector') return Math.max(Math.ceil(all / COLLECTED), entered(type))
  if (type === 'ElectricMeter') return entered(type) || 1
  if (type === 'Camera') return 1
  if (type === 'EnvironmentalTester') return system.type === 'DistributedPV' ? 1 : 0
  return kinds.includes(type) ? all / kinds.length : 0
}

const idIn = ({ id }: System, number: number) => `${id}${String(number).padStart(3, '0')}`

function device(system: System, type: DeviceType, number: number, position: number, parent?: string): Device {
  const { name: usual, models, ratedPower } = deviceKinds[type]
  const [maker, model] = inTurn(models, system.station.index + Math.floor((number % MEASURING) / FROM_ONE_MAKER))
  const id = idIn(system, number)
  const { name = usual, code = `${model.replace(/\W/g, '')}${id}` } = enteredIn(system, type)[position - 1] ?? {}
  return { id, system, type, name: `${position}#${name}`, code, maker, model, ratedPower, since: system.since, parent }
}

/** The production devices of a system from one number up to another. */
export function devicesOf(system: System, from = 0, to = deviceCount(system)): Device[] {
  const types = productionIn(system)
  return Array.from({ length: Math.max(0, Math.min(to, deviceCount(system)) - from) }, (_, offset) => {
    const index = from + offset
    const place = index % types.length
    const above = place === 0 ? collector(system, index) : 1 + index - place
    return device(system, inTurn(types, index), index + 1, 1 + Math.floor(index / types.length), idIn(system, above))
  })
}

const collector = (system: System, index: number) =>
  MEASURING + deviceCount(system, 'ElectricMeter') + Math.floor(index / COLLECTED)

/** The numbers of the production devices that report to the same collector as one of them. */
export function collectedWith(index: number) {
  const first = index - (index % COLLECTED)
  return [first, first + COLLECTED] as const
}

const measuringTypes = ['ElectricMeter', 'TerminalCollector', 'EnvironmentalTester', 'Camera'] as const

/** The devices of a system that only measure: below its meter, or the last of several, hang the collectors and all others. */
export function measuringDevicesOf(system: System): Device[] {
  const meters = deviceCount(system, 'ElectricMeter')
  const above = (index: number) => (index > 0 ? idIn(system, MEASURING + Math.min(index, meters) - 1) : undefined)
  return measuringTypes
    .flatMap((type) => Array.from({ length: deviceCount(system, type) }, (_, index) => ({ type, position: index + 1 })))
    .map(({ type, position }, index) => device(system, type, MEASURING + index, position, above(index)))
}

export const allDevicesOf = (system: System) => [...devicesOf(system), ...measuringDevicesOf(system)]

/** A device by its id or its serial number. */
export function findDevice(systems: readonly System[], key: string) {
  const system =
    systems.find(({ entered }) => entered?.some(({ code }) => code === key)) ??
    systems.find(({ id }) => key.slice(-(id.length + 3)).startsWith(id))
  return system && allDevicesOf(system).find((one) => one.id === key || one.code === key)
}
