import dayjs from 'dayjs'
import { SYSTEM_TYPE_ENUM } from '@/utils/codes/system'
import { ASEETSMANAGE_SYSTEM_SERIES_MAP, POWERMONITOR_SYSTEM_SERIES_MAP, YEAR_MONTH_DAY_ENUM } from './curves'
import { getOptions } from './getOptions'
import { axisInterval, type ChartSeries, roundAxisMax } from './scaleGroup'
import { labelsOf } from './useCurves'

const { DistributedPV, EssStation, ChargingStation } = SYSTEM_TYPE_ENUM

const optionsOf = (seriesData: readonly ChartSeries[], selectedLengend = {}) =>
  getOptions({ seriesData, xAxisData: [], selectedIndex: 1, selectedLengend })

const withData = (series: readonly ChartSeries[], ...data: ChartSeries['data'][]) =>
  series.map((one, index) => ({ ...one, data: data[index] }))

const assetsPv = ASEETSMANAGE_SYSTEM_SERIES_MAP[DistributedPV]
const parkStorage = POWERMONITOR_SYSTEM_SERIES_MAP[EssStation]

test.each([
  {
    name: 'small figures keep their units',
    series: withData(assetsPv, [8000, null], [3000], [85.6]),
    axes: ['kWh', 8000, '%', 90],
    points: ['8000 kWh', '0 kWh', '3000 元', '86 %'],
  },
  {
    name: 'the largest figure sets the unit of all bars',
    series: withData(assetsPv, [25_000, 900], [12_000], []),
    axes: ['万kWh', 3, '%', 10],
    points: ['2.5 万kWh', '0.09 万kWh', '1.2 万元'],
  },
  {
    name: 'a loss sets the unit as a gain does',
    series: withData(parkStorage, [], [], [0, -12_000, -9000]),
    axes: ['kWh', 10, '万元', 0],
    points: ['0 万元', '-1.2 万元', '-0.9 万元'],
  },
  { name: 'without data the axes wait in their base units', series: assetsPv, axes: ['kWh', 10, '%', 10], points: [] },
  {
    name: 'the axis reaches to the top of the stacks',
    series: withData(parkStorage, [25_000], [13_000], [200]),
    axes: ['万kWh', 4, '元', 200],
    points: ['2.5 万kWh', '1.3 万kWh', '200 元'],
  },
  {
    name: 'charging has no curves',
    series: ASEETSMANAGE_SYSTEM_SERIES_MAP[ChargingStation],
    axes: [undefined, 10, undefined, 10],
    points: [],
  },
])('$name', ({ series, axes, points }) => {
  const option = optionsOf(series)
  expect(option.yAxis.flatMap(({ name, max }) => [name, max])).toEqual(axes)
  const told = option.series.flatMap(({ data }) => data.map((point) => `${point.value} ${point.unit}`))
  expect(told).toEqual(points)
})

test.each([
  [0, 0, undefined],
  [-5, 0, undefined],
  [0.4, 1, 0.2],
  [7.2, 8, 2],
  [37, 40, 10],
  [87, 90, 30],
  [1234, 2000, 500],
])('an axis up to %d ends at %d, in steps of %d', (highest, end, step) => {
  expect(roundAxisMax(highest)).toBe(end)
  expect(axisInterval(end)).toBe(step)
})

test('a hidden line is marked in the legend; from four series on it has two rows', () => {
  const [legend] = optionsOf(assetsPv, { 光伏消纳率: false }).legend
  const [shown] = optionsOf(assetsPv).legend
  expect(legend?.data[2]).not.toEqual(shown?.data[2])
  const rows = optionsOf([...assetsPv, ...parkStorage.slice(0, 1)]).legend
  expect(rows.map(({ data }) => data.map(({ name }) => name))).toEqual([
    ['发电量', '收益'],
    ['光伏消纳率', '充电量'],
  ])
})

test('columns are named by their period, and today by its name', () => {
  const { day, month, year } = YEAR_MONTH_DAY_ENUM
  const entry = (...times: string[]) => times.map((dateTime) => ({ dateTime }))
  const spring = entry('2024-03-05 00:00:00')
  expect([day, month, year].map((period) => labelsOf(spring, period))).toEqual([['3.05'], ['3月'], ['2024年']])
  const today = entry(dayjs().format('YYYY-MM-DD 00:00:00'))
  expect(labelsOf(today, day)).toEqual(['今日'])
  expect(labelsOf(today, month)).not.toEqual(['今日'])
})
