import { pageFunction } from '@/components/chart/pageFunction'
import type { LedgerDeviceStatistics, ListedDevice } from '@/services/endpoints/ledger.records'
import { Colors } from '@/theme'
import { DEVICE_CODE_ENUM, DEVICE_CODE_MAP } from '@/utils/codes/device'
import { entriesOf } from '@/utils/entriesOf'
import { MISSING } from '@/utils/number'

/** How many devices there are of a brand, or of a type, and which. */
export interface DeviceCount {
  label: string
  count: number
  /** Above the list of the devices. */
  title: string
  devices: (ListedDevice & { icon?: number })[]
}

const { Inverter, TerminalCollector, DataCollector, ElectricMeter, EnvironmentalTester, Camera } = DEVICE_CODE_ENUM

const listed = (devices: ListedDevice[] | undefined, type: string) =>
  entriesOf(devices).map((device) => ({ ...device, icon: DEVICE_CODE_MAP[type]?.icon }))

/** The inverters by brand; those of an unknown one are counted as "--". */
export const inverterCounts = ({ deviceStaticsBasic, inverters }: LedgerDeviceStatistics): DeviceCount[] =>
  entriesOf(deviceStaticsBasic?.inverterBrandCountSummary).map(({ brandName, count }) => {
    const brand = brandName || MISSING
    const ofBrand = entriesOf(inverters).filter(
      ({ manufacturer }) => (manufacturer?.attributeValueName || MISSING) === brand,
    )
    return { label: brand, count: count ?? 0, title: `${brand}逆变器`, devices: listed(ofBrand, Inverter) }
  })

/** What measures and reports, by type. */
export function auxiliaryCounts(statistics: LedgerDeviceStatistics): DeviceCount[] {
  const { deviceStaticsBasic, terminalCollectors, environmentalTesters, cameras } = statistics
  const collectors = entriesOf(terminalCollectors).flatMap((device) =>
    listed([device], device.templateCode === ElectricMeter ? ElectricMeter : DataCollector),
  )
  const known: Readonly<Record<string, Pick<DeviceCount, 'label' | 'devices'>>> = {
    [TerminalCollector]: { label: '采集终端', devices: collectors },
    [EnvironmentalTester]: { label: '环测仪', devices: listed(environmentalTesters, EnvironmentalTester) },
    [Camera]: { label: '摄像头', devices: listed(cameras, Camera) },
  }
  return entriesOf(deviceStaticsBasic?.auxiliaryDeviceCountSummary).map(({ type = '', count }) => {
    const { label, devices } = known[type] ?? { label: MISSING, devices: [] }
    return { label, count: count ?? 0, title: label, devices }
  })
}

/** Of the slices, and of their marks in the legend. */
export const COLORS = [
  '#5C87F5',
  '#FAAB0C',
  '#00B1A1',
  '#FF5167',
  '#ED6A0C',
  '#934CF1',
  '#4B0082',
  '#E6E6FA',
  '#00FF7F',
  '#006400',
]

/** The more devices, the further a slice reaches. */
export const option = (counts: readonly DeviceCount[]) => ({
  color: COLORS,
  tooltip: { trigger: 'none' },
  legend: { show: false },
  series: [
    {
      name: 'Access From',
      type: 'pie',
      roseType: 'radius',
      radius: ['45%', counts.length > 0 ? '80%' : '62%'],
      center: ['50%', '50%'],
      avoidLabelOverlap: false,
      emptyCircleStyle: { color: Colors.bgDark },
      emphasis: { disabled: true, scale: 0 },
      label: { position: 'outside', fontSize: 10, formatter: pageFunction('sliceLabel') },
      labelLine: {
        showAbove: true,
        length: 4,
        length2: 10,
        lineStyle: { color: '#DDDDDD', width: 0.7, cap: 'round' },
      },
      data: counts.map(({ label, count }) => ({ value: count, name: `${label}：${count}个` })),
    },
  ],
})
