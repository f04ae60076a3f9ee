import type { ComponentType } from 'react'
import type { DeviceCounts } from '@/services/endpoints/devices.records'
import { CollectorCard, type DeviceCardProps, EnvironmentalTesterCard, InverterCard } from './DeviceCards'

interface Kind {
  key: string
  name: string
  /** Where the platform's answers hold the number of such devices, and a page of them. */
  count: keyof DeviceCounts
  list: 'inverterList' | 'collectorList' | 'environmentalList'
  Card: ComponentType<DeviceCardProps>
  /** As the device's own page calls it; a kind without one has no page. */
  deviceType?: 'inverter' | 'environmental'
}

/** In the order of the tabs. */
export const deviceKinds = [
  {
    key: 'Inverter',
    name: '逆变器',
    count: 'inverter',
    list: 'inverterList',
    Card: InverterCard,
    deviceType: 'inverter',
  },
  { key: 'Collector', name: '采集器', count: 'dataCollector', list: 'collectorList', Card: CollectorCard },
  {
    key: 'EnvironmentalTester',
    name: '环测仪',
    count: 'environmental',
    list: 'environmentalList',
    Card: EnvironmentalTesterCard,
    deviceType: 'environmental',
  },
] as const satisfies readonly Kind[]

export type DeviceTab = (typeof deviceKinds)[number]['key']
export type DeviceKind = Kind & { key: DeviceTab }
