import { countsOfSystem } from './devices/deviceCounts'
import { weekEnergy, weekOption } from './energy/dayEnergy'
import { energyLooks } from './energy/looks'
import { type MonthMode, monthEnergy, monthOption } from './energy/monthEnergy'
import { needleAngle, needleColor } from './health/needle'
import { fillDayOfFiveMin } from './power/fillDayOfFiveMin'
import { powerDay, slotsOf } from './power/powerDay'

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-03-01T10:07:30') })
})

test('inverters in any status without a counter are others, whatever their status is', () => {
  const summary = [
    { status: 1000, count: 5 },
    { status: 1002, count: 1 },
    { status: 1001, count: 2 },
    { status: 1011, count: 3 },
    { status: 9999, count: 4 },
  ]
  const counts = countsOfSystem({ deviceStatusSummaries: [{ deviceType: 'Inverter', statusSummaries: summary }] })
  expect(counts).toEqual({
    inverter: { working: 5, fault: 1, standby: 2, abnormal: 3, other: 9 },
    collector: {},
    envtest: {},
  })
})

test.each([
  // hours, limits, and for "3.0" and "2.0": angle and colour
  [0, 2, 3, [0, 'yellow'], [-115, 'yellow']],
  [2, 2, 3, [-23, 'green'], [-23, 'green']],
  [3, 2, 3, [23, 'green'], [23, 'green']],
  [9, 2, 3, [115, 'blue'], [115, 'blue']],
  [0, 0, 0, [0, 'green'], [-115, 'green']],
  [1, 0, 0, [0, 'green'], [115, 'blue']],
])('%s hours between %s and %s', (hours, lowerLimit, upperLimit, ...expected) => {
  const health = { hours, lowerLimit, upperLimit }
  const needles = [true, false].map((restsUpright) => [
    Math.round(needleAngle(health, restsUpright)),
    needleColor(health, restsUpright),
  ])
  expect(needles).toEqual(expected)
})

test('a day of power is as long as the day is old, and a gap keeps the last value', () => {
  const curves = powerDay['3.0'].read({
    realPowerCurves: {
      curves: [
        { dateTime: '2026-03-01 00:07:00', value: 1500 },
        { dateTime: '2026-03-01 00:15:00', value: null },
        { dateTime: '2026-03-01 10:09:00', value: 9 },
      ],
    },
  })
  const { actual, theoretical } = slotsOf(curves, '2026-03-01')
  expect(actual).toHaveLength(122)
  expect(actual.slice(0, 5)).toEqual([0, 0, 1500, 1500, 1500])
  expect(actual.at(-1)).toBe(1500)
  expect(new Set(theoretical)).toEqual(new Set([0]))
  expect(slotsOf(curves, '2026-02-28').actual).toHaveLength(288)
})

const point = (dateTime: string, value: number | null) => ({ dateTime, value })
const heights = ({ series }: { series: { data: readonly { value?: unknown }[] }[] }) =>
  series.map(({ data }) => data.map(({ value }) => value))

test('days are paired by their date, and large figures change the unit of all', () => {
  const days = weekEnergy['3.0'].read({
    realECurves: { curves: [point('2026-02-27 00:00:00', 8000), point('2026-02-28 00:00:00', null)] },
    assessmentECurves: { curves: [point('2026-02-28 00:00:00', 100_000)] },
  })
  const option = weekOption(days, energyLooks['3.0'].days, 1)
  expect(option.yAxis[0]?.name).toBe('万kWh')
  expect(heights(option)).toEqual([
    [0.8, 0],
    [0, 10],
  ])
  expect(option.series[0]?.data[0]?.rows).toEqual([{ value: '8000.00', unit: 'kWh' }])
  const older = weekOption(days, energyLooks['2.0'].days, -1)
  expect(older.series.map(({ name }) => name)).toEqual(['理论发电量', '实际发电量'])
  expect(older.series[1]?.data[0]?.rows).toEqual([{ value: '0.80', unit: '万kWh' }])
})

test.each<[MonthMode, string[]]>([
  ['assessment', ['考核发电量', '实际发电量']],
  ['theoretical', ['月发电量']],
])('months of a station without theory: %s', (mode, names) => {
  const months = monthEnergy['2.0'].read({
    dataList: [
      { month: '2026-02', actualE: 50, guaranteeE: 60, unsupportedTags: ['theoreticalE', 'systemEfficiency'] },
    ],
  })
  const option = monthOption(months, mode, energyLooks['2.0'].months, -1)
  expect(option.series.map(({ name }) => name)).toEqual(names)
  expect(option.xAxis[0]?.data).toEqual(['1月', '2月', '3月'])
  expect(heights(option).at(-1)).toEqual([0, 50, 0])
})

test('the efficiency of "2.0" comes as a fraction', () => {
  const months = monthEnergy['2.0'].read({ dataList: [{ month: '2026-01', systemEfficiency: 0.853 }] })
  const option = monthOption(months, 'theoretical', energyLooks['2.0'].months, -1)
  expect(option.series[2]).toMatchObject({ yAxisIndex: 1, data: [{ rows: [{ value: '85.30', unit: 'PR' }] }, {}, {}] })
})

test('the five-minute slots of a day begin at 00:05', () => {
  const slots = fillDayOfFiveMin([
    { dateTime: '2026-03-01 00:00:00', value: 9000 },
    { dateTime: '2026-03-01 00:05:00', value: 125 },
    { dateTime: '2026-03-01 12:03:00', value: 9000 },
    { dateTime: '2026-03-01 23:55:00', value: null },
  ])
  expect(slots).toHaveLength(289)
  expect(slots.filter(({ value }) => value !== 0)).toEqual([{ dateTime: '00:05:00', value: '0.13' }])
  expect(slots.slice(-3).map(({ dateTime }) => dateTime)).toEqual(['23:55:00', '00:00:00', '00:05:00'])
})
