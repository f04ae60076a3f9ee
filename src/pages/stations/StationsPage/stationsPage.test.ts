import type { DeviceListEntry } from '@/services/endpoints/devices.records'
import type { StationListItem, SystemListEntry } from '@/services/endpoints/stations.records'
import { figuresOf as deviceFiguresOf } from './devices/deviceFigures'
import { DEVICE_SPECIAL_INFO_MAP } from './devices/specialInfo'
import { conditionsFor, countChosen, everyStation, type StationFilter } from './stations/stationFilter'
import { countStatuses, withStatus } from './stations/stationStatus'
import { figuresOf } from './stations/systemFigures'

const place = (name: string) => ({ label: name, value: name })

test('each choice of the filter is a condition, and each chosen chip counts', () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 31, 9) })
  const cases: [Partial<StationFilter>, number, unknown[]][] = [
    [{}, 0, []],
    [
      { elements: ['储能', '光伏'], months: 1 },
      3,
      [
        { column: 'stationElements', matchType: 'In', matchValue: ['储能', '光伏'] },
        { column: 'productionTime', matchType: 'In', matchValue: ['2026-02-28', '2026-03-31'] },
      ],
    ],
    [
      { construction: 'Adjusting', region: [place('江苏省'), place('无锡市')] },
      2,
      [
        { column: 'statusOfConstruction', matchType: 'Equals', matchValue: 'Adjusting' },
        { column: 'areaName', matchType: 'Like', matchValue: '江苏省无锡市' },
      ],
    ],
  ]
  for (const [chosen, count, conditions] of cases) {
    const filter = { ...everyStation(), ...chosen }
    expect(countChosen(filter)).toBe(count)
    expect(conditionsFor(filter)).toEqual(conditions)
  }
  jest.useRealTimers()
})

test('stations are counted and found by status; a choice that fits none shows all', () => {
  const station = (stationId: number, ...statusList: number[]): StationListItem => ({
    stationId,
    stationStatusDetail: { statusList },
  })
  const stations = [station(1, 5000), station(2, 3002, 4001), station(3, 3002), { stationId: 4 }]
  const idsWith = (...chosen: number[]) => withStatus(stations, chosen).map(({ stationId }) => stationId)
  expect(countStatuses(stations)).toEqual([
    { code: 5000, count: 1 },
    { code: 4001, count: 1 },
    { code: 3002, count: 2 },
  ])
  expect(idsWith(3002, 3001)).toEqual([2, 3])
  for (const chosen of [[], [3001], [4001, 5000, 3001, 3002, 3003]]) expect(idsWith(...chosen)).toEqual([1, 2, 3, 4])
})

test('a system without figures keeps their units, and 0 is a figure', () => {
  const texts = (system: Partial<SystemListEntry>, isStorage: boolean) =>
    figuresOf({ systemId: 1, ...system }, isStorage).map(({ figure }) => figure.join(' '))
  const metric = (value: number | string | null) => ({ tag: '', value })
  expect(texts({}, false)).toEqual(['-- W', '-- kWh', '-- h'])
  expect(texts({ realTimePower: metric(null), todayEpgHourCount: metric(0) }, false)).toEqual([
    '-- W',
    '-- kWh',
    '0.00 h',
  ])
  expect(texts({ realTimePower: metric(-1500), todayEp: metric(12345), todayE: metric('5') }, true)).toEqual([
    '-1.50 kW',
    '1.23 万kWh',
    '5.00 kWh',
  ])
})

test('a device tells what its type measures', () => {
  const texts = (device: Partial<DeviceListEntry>) =>
    deviceFiguresOf({ id: 1, ...device }).map(({ value, unit }) => `${value} ${unit}`)
  expect(texts({ typeCode: 'Inverter', p: 0, dayE: 20000 })).toEqual(['0.00 W', '-- Var', '2.00 万kWh'])
  expect(texts({ typeCode: 'ElectricMeter', p: 1.5, q: 0.2 })).toEqual(['1.50 kW', '200.00 Var', '-- kWh'])
  expect(texts({ typeCode: 'Store_BMS', tIn: 25, soc: 0 })).toEqual(['25.0 ℃', '0 %', '-- %'])
  expect(texts({ typeCode: 'EnvironmentalTester', irradiance: 801.234 })).toEqual(['801.23 W/m²', '-- W/m²', '-- ℃'])
  expect(texts({ typeCode: 'Camera' })).toEqual([])

  const special = (device: Partial<DeviceListEntry>) =>
    DEVICE_SPECIAL_INFO_MAP[device.typeCode ?? '']?.read({ id: 1, ...device }).text
  expect(special({ typeCode: 'Inverter', healthLevel: 2002 })).toBe('低效')
  expect(special({ typeCode: 'EleStoringEquipment', workMode: ['DemandEnable', 'ECOModeEnable'] })).toBe(
    '需量模式,峰谷套利模式',
  )
})
