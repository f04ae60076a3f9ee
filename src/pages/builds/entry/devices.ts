import type { DeviceEntry } from '@/services/endpoints/builds.records'

/** What a builder has written about devices that are not registered yet. */
export interface EntryForm {
  /** In the field; it counts only in the list. */
  sn: string
  snList: readonly string[]
  /** The number that the grid company gave the meter. */
  meterSn: string
  manufacturer?: string
  model?: string
  /** By which a collector multiplies what it reads. */
  coefficient: string
}

export const BLANK: EntryForm = { sn: '', snList: [], meterSn: '', coefficient: '' }

type Attributes = Record<string, string | null>

interface Kind {
  templateCode: NonNullable<DeviceEntry['templateCode']>
  /** Under this name a sheet sends the user to the scanner. */
  record: 'inverterInfo' | 'meterInfo' | 'collectorInfo'
  deviceType: 1 | 2
  /** Some are entered one by one: another number takes the place of the first. */
  many?: boolean
  /** Of each serial number. */
  length?: number
  /** What keeps the form from being sent, in words for the user. */
  faultOf: (form: EntryForm) => string | false | undefined
  attributesOf?: (form: EntryForm) => Attributes
}

const NO_SN = '请录入SN!'

/** Infinity and below zero are no factors, either. */
const isFactor = (text: string) => Number(text) >= 0 && Number.isFinite(Number(text))

export const kinds = {
  inverter: {
    templateCode: 'Inverter',
    record: 'inverterInfo',
    deviceType: 2,
    many: true,
    length: 16,
    faultOf: ({ snList }) => snList.length === 0 && '至少录入一台逆变器',
  },
  meter: {
    templateCode: 'ElectricMeter',
    record: 'meterInfo',
    deviceType: 1,
    faultOf: ({ snList }) => snList.length === 0 && NO_SN,
    attributesOf: ({ manufacturer = '', model = '', meterSn }) => ({
      Manufacturer: manufacturer,
      MeterModel: model,
      NEMN: meterSn || null,
    }),
  },
  collector: {
    templateCode: 'DataCollector',
    record: 'collectorInfo',
    deviceType: 1,
    faultOf({ manufacturer, snList, coefficient }) {
      if (!manufacturer) return '请选择电表厂家'
      if (snList.length === 0) return NO_SN
      return !isFactor(coefficient) && '倍率只能是数字，请重新录入'
    },
    attributesOf: ({ manufacturer = '', coefficient, meterSn }) => ({
      Manufacturer: manufacturer,
      ...(Number(coefficient) && { Coefficient: coefficient }),
      ...(meterSn && { NEMN: meterSn }),
    }),
  },
} satisfies Record<string, Kind>

export type DeviceKind = keyof typeof kinds

/** What stands in the field and has not come to the list: it isn't registered. */
export const leftOver = ({ sn, snList }: EntryForm) => (snList.includes(sn) ? '' : sn)

/** Takes the number from the field into the list, or tells what is wrong with it. */
export function addSn(kind: DeviceKind, { sn, snList }: EntryForm): { snList?: string[]; fault?: string } {
  const { many, length }: Kind = kinds[kind]
  if (!sn) return { fault: NO_SN }
  if (length && sn.length !== length) return { fault: 'SN号无法识别!' }
  return { snList: many ? [...new Set([...snList, sn])] : [sn] }
}

/** The devices as the platform registers them. */
export function thingsOf(kind: DeviceKind, form: EntryForm) {
  const { templateCode, attributesOf }: Kind = kinds[kind]
  const attributes = attributesOf && Object.entries(attributesOf(form))
  return form.snList.map((code) => ({
    code,
    templateCode,
    ...(attributes && {
      attributeValues: attributes.map(([attributeCode, attributeValue]) => ({ attributeCode, attributeValue })),
    }),
  }))
}
