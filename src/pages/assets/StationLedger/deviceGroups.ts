/*
 * Turns the device summary of a station into groups of counts, and a single count back into the
 * query and the title for its devices. A DeviceCount carries all that the way back needs:
 * deviceType and brand are not shown on their own but decide the query. The presence of brand
 * matters most: counts by brand have one, even an empty one, while auxiliary counts have none and
 * are looked up through the PV systems.
 */
import auxiliary from '@/assets/img/station-ledger/auxiliary-device.png'
import batteryStack from '@/assets/img/station-ledger/battery-stack.png'
import cabinet from '@/assets/img/station-ledger/cabinet.png'
import panel from '@/assets/img/station-ledger/component-material.png'
import inverter from '@/assets/img/station-ledger/inverter-brand.png'
import converter from '@/assets/img/station-ledger/pcs-brand.png'
import batteryCluster from '@/assets/img/station-ledger/store-bms.png'
import type { BrandCount, LedgerDeviceSummary, LedgerSystem } from '@/services/endpoints/ledger.records'
import type { PageQuery } from '@/services/endpoints/paging'
import { DEVICE_CODE_ENUM, DEVICE_CODE_MAP } from '@/utils/codes/device'
import { SYSTEM_TYPE_ENUM } from '@/utils/codes/system'
import { entriesOf } from '@/utils/entriesOf'
import { MISSING } from '@/utils/number'

/** How many devices there are of a brand, or of a type. */
export interface DeviceCount {
  label: string
  count?: number
  /** Of the devices behind the figure; without it they cannot be listed. */
  deviceType?: string
  /** One name, or several joined by commas. */
  brand?: string
}

export interface DeviceKind {
  title: string
  icon: number
  counts: DeviceCount[]
}

export interface DeviceGroup {
  tag: string
  kinds: DeviceKind[]
}

/**
 * Without a deviceType the counts are shown but cannot be listed, as with the panels. A missing
 * brand becomes '' and not undefined, because devicesQuery takes an undefined brand for an
 * auxiliary count.
 */
const brandCounts = (brands: BrandCount[] | undefined, deviceType?: string): DeviceCount[] =>
  entriesOf(brands).map(({ brandName, count }) => ({
    label: brandName || MISSING,
    count,
    deviceType,
    brand: String(brandName ?? ''),
  }))

export const pvSystemIds = (systems: readonly LedgerSystem[]) =>
  systems.filter(({ systemType }) => systemType === SYSTEM_TYPE_ENUM.DistributedPV).map(({ systemId }) => systemId)

/** The devices of a station in figures; whatever it has none of is left out. */
export function deviceGroups(summary: LedgerDeviceSummary, hasPv: boolean): DeviceGroup[] {
  const { Inverter, StorePCS, EleStoringEquipment, BatteryStack, StoreBMS } = DEVICE_CODE_ENUM
  const auxiliaries = entriesOf(summary.auxiliaryDeviceCountSummary).map(({ type, count }) => ({
    label: DEVICE_CODE_MAP[type ?? '']?.name ?? MISSING,
    count,
    deviceType: type && String(type),
  }))
  // The order here and in storage is the order on the page.
  const pv: DeviceKind[] = [
    { title: '组件', icon: panel, counts: brandCounts(summary.componentMaterial) },
    { title: '逆变器', icon: inverter, counts: brandCounts(summary.inverterBrandCountSummary, Inverter) },
    { title: '辅助系统', icon: auxiliary, counts: auxiliaries },
  ]
  const storage: DeviceKind[] = [
    { title: '储能变流器', icon: converter, counts: brandCounts(summary.pcsBrandCountSummary, StorePCS) },
    { title: '储能一体柜', icon: cabinet, counts: brandCounts(summary.cabinetBrandCountSummary, EleStoringEquipment) },
    { title: '电池堆', icon: batteryStack, counts: brandCounts(summary.batteryStackBrandCountSummary, BatteryStack) },
    { title: '电池簇', icon: batteryCluster, counts: brandCounts(summary.storeBmsBrandCountSummary, StoreBMS) },
  ]
  // Empty kinds go first, then the groups left without kinds, so a group that loses its last kind
  // disappears as well. Without PV the whole first group goes, even if the summary has counts for
  // it.
  return [
    { tag: '光伏设备', kinds: hasPv ? pv : [] },
    { tag: '储能设备', kinds: storage },
  ]
    .map(({ tag, kinds }) => ({ tag, kinds: kinds.filter(({ counts }) => counts.length > 0) }))
    .filter(({ kinds }) => kinds.length > 0)
}

/** The ledger counts meters among the collectors. */
const DEVICE_TYPE_EXPANSION: Readonly<Record<string, string[]>> = {
  [DEVICE_CODE_ENUM.TerminalCollector]: [DEVICE_CODE_ENUM.DataCollector, DEVICE_CODE_ENUM.ElectricMeter],
}

/** Asks for all devices behind a figure: auxiliary ones belong to the PV systems. */
export function devicesQuery(
  { deviceType = '', brand }: DeviceCount,
  stationId: string | number,
  pvSystems: readonly (string | number)[],
): PageQuery {
  // A type may be several joined by commas, and one type may stand for others: 'TerminalCollector'
  // is asked for as 'DataCollector' and 'ElectricMeter'.
  const types = DEVICE_TYPE_EXPANSION[deviceType] ?? deviceType.split(',')
  const byType = { column: 'deviceType', matchType: 'In', matchValue: types } as const
  // One page of up to 9999 entries serves as the whole list; the tab asks for no second one.
  const all = { current: 1, size: 9999 }
  // Compared with undefined and not by truthiness, since '' is a brand count whose maker has no
  // name.
  if (brand === undefined)
    return { ...all, queryConditions: [{ column: 'systemIds', matchType: 'In', matchValue: pvSystems }, byType] }
  // ''.split(',') would give [''], a maker with an empty name; the check gives an empty list
  // instead. '甲,乙' becomes two makers.
  const makers = brand ? brand.split(',') : []
  return {
    ...all,
    stationId,
    queryConditions: [{ column: 'manufacturer', matchType: 'In', matchValue: makers }, byType],
  }
}

/**
 * '甲,乙' with the type Inverter reads '甲,乙逆变器'. MISSING appears only if both brand and type name
 * are empty.
 */
export const devicesTitle = ({ deviceType = '', brand = '' }: DeviceCount) =>
  `${brand}${DEVICE_CODE_MAP[deviceType]?.name ?? ''}` || MISSING
