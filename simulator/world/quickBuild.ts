import type { Finding, MeterType, QuickBuildStatus, Transformer } from '@/services/endpoints/builds.records'
import type { Moment } from './clock'
import type { EnteredDevice, Station } from './stations'

/** A device that a builder has entered. */
export interface Entry {
  id: string
  /** Its serial number. */
  code: string
  templateCode: 'Inverter' | 'ElectricMeter' | 'DataCollector'
  attributes: Record<string, string | null>
  /** Of a meter: 1 main, 2 auxiliary. */
  meterAttribute: 1 | 2
  type?: MeterType
  isConfigured: boolean
  isChecked: boolean
}

/** The quick build of a station. */
export interface Build {
  station: Station
  status: QuickBuildStatus
  /** Made with an older version of the platform; nobody can open it any more. */
  isHistory: boolean
  entries: Entry[]
  transformers: Transformer[]
  /** The ids of the entries on each node, of meters and of inverters. */
  mounts: Record<'meters' | 'inverters', Map<string, string[]>>
  audit?: { ends: Moment; findings: Finding[] }
}

export const isInverter = ({ templateCode }: Entry) => templateCode === 'Inverter'
export const isMain = (entry: Entry) => !isInverter(entry) && entry.meterAttribute === 1

export const meterNames: Record<MeterType, string> = {
  OutletGatewayMeter: '关口表',
  AccessFeederListMeter: '并网表',
  LoadMeter: '负载表',
}

const deviceTypes = {
  Inverter: 'Inverter',
  ElectricMeter: 'ElectricMeter',
  DataCollector: 'TerminalCollector',
} as const

/** The device that an entry becomes. */
export const asDevice = ({ templateCode, code, type }: Entry): EnteredDevice => ({
  type: deviceTypes[templateCode],
  code,
  ...(type && { name: meterNames[type] }),
})

/** What the builder tells of a device. */
export type NewDevice = Pick<Entry, 'code' | 'templateCode' | 'attributes'>

export const newEntry = (station: Station, others: readonly Entry[], device: NewDevice): Entry => ({
  id: `${station.id}${1 + Math.max(100, ...others.map(({ id }) => Number(id.slice(station.id.length))))}`,
  meterAttribute: 1,
  isConfigured: false,
  isChecked: false,
  ...device,
})

/** The ids of all entries that hang on some node. */
export const mountedIn = ({ mounts }: Build) =>
  new Set(Object.values(mounts).flatMap((nodes) => [...nodes.values()].flat()))
