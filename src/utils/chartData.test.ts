import { alignPeriods, alignTimes, ChartData, type CurvePoint, chartDataUtils, getChartDataConvert } from './chartData'

const DAY = '2024-03-01'
const at = (time: string, value: CurvePoint['value']) => ({ dateTime: `${DAY} ${time}`, value })
const grid = (lastPackage: boolean, currentTime: boolean) =>
  new ChartData(5, `${DAY} 00:00:00`, `${DAY} 24:00:00`, 'mm', { time: 'dateTime' }, lastPackage, currentTime)

beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 2, 1, 0, 20) }))
afterEach(() => jest.useRealTimers())

test('a day in five-minute steps has 289 times, both midnights among them', () => {
  const { data } = grid(true, true)
  expect(data.timeList).toHaveLength(289)
  expect(data.timeList?.at(-1)).toBe(new Date(2024, 2, 2).getTime())
})

test.each([
  ['the last value until now, then nothing', true, true, [0, 1, 3, 3, 3, 0, 0]],
  ['the last value', true, false, [0, 1, 3, 3, 3, 3, 3]],
  ['nothing', false, false, [0, 1, 3, 0, 0, 0, 0]],
])('gaps are filled with %s', (_, lastPackage, currentTime, values) => {
  const chart = grid(lastPackage, currentTime)
  chart.addData({ power: [at('00:05:00', 1), at('00:06:00', 2), at('00:07:00', { value: 3 }), at('00:15:00', null)] })
  expect(chart.data.power?.slice(0, 7)).toEqual(values)
})

test.each([
  [[123456], 'kWh', { unit: '万kWh', interval: 3, max: 15 }, ['12.35']],
  [[9999], 'kWh', { unit: 'kWh', interval: 2000, max: 10000 }, ['9999.00']],
  [[10000], 'm³', { unit: '万m³', interval: 0.2, max: 1 }, ['1.00']],
  [[250000000], '元', { unit: '亿元', interval: 0.5, max: 2.5 }, ['2.50']],
  [[567], 'w', { unit: 'kW', interval: 2, max: 10 }, ['0.57']],
  [[-999999], 'w', { unit: 'kW', interval: 200, max: 1000 }, ['-1000.00']],
  [[45.6, null, '--'], '%', { unit: '%', interval: 10, max: 50 }, ['45.60', '0.00', '--']],
  [[45600], 'h', { unit: 'h', interval: 9200, max: 46000 }, ['45600.00']],
  [[{ value: 2e6, tag: 'a' }], 'w', { unit: 'MW', interval: 0.4, max: 2 }, ['2.00']],
  [[0], 'kWh', { unit: 'kWh', interval: 2, max: 10, noValue: true }, ['0.00']],
])('%j %s share one axis', (values, unit, axis, shown) => {
  const series = { name: '发电', id: 'pv', type: 'bar', data: values.map((value) => ({ dateTime: DAY, value })) }
  const chart = getChartDataConvert([{ ...series, data: [] }, series], unit)
  expect(chart).toMatchObject({ noValue: false, ...axis, xAxisData: values.map(() => DAY) })
  expect(chart.seriesDatas[1]?.data.map((point) => point.value)).toEqual(shown)
  expect(chart.legendData[1]).toEqual({ name: '发电', id: 'pv', type: 'bar' })
})

test('without points the axis is a default one', () => {
  const empty = { max: 10, interval: 2, unit: 'w', legendData: [], seriesDatas: [], xAxisData: [] }
  expect(getChartDataConvert([], 'w')).toMatchObject(empty)
  expect(getChartDataConvert([{ name: '', data: [] }], 'w')).toMatchObject(empty)
})

test('a gradient spreads its colours evenly', () => {
  const { gradient } = chartDataUtils
  expect(gradient('red', 'green', 'blue')).toEqual({
    type: 'linear',
    x: 0,
    y: 0,
    x2: 1,
    y2: 0,
    colorStops: [
      { offset: 0, color: 'red' },
      { offset: 0.5, color: 'green' },
      { offset: 1, color: 'blue' },
    ],
  })
  expect(gradient('red', 'blue', { x: 0, y: 0, x2: 0, y2: 1 })).toMatchObject({ y2: 1 })
})

test('curves of different days are brought together by their days', () => {
  const points = (...days: number[]) => days.map((day) => ({ dateTime: `2024-03-0${day}`, value: day }))
  const values = alignTimes([points(1, 3), points(2, 3), []]).map((curve) => curve.map(({ value }) => value))
  expect(values).toEqual([
    [1, undefined, 3],
    [undefined, 2, 3],
    [undefined, undefined, undefined],
  ])
})

test('monthly curves are paired by their months, on whichever day these are told, in the order in which they came', () => {
  const points = (...dates: string[]) => dates.map((date) => ({ dateTime: `2024-${date} 00:00:00`, value: date }))
  const valuesOf = (...curves: CurvePoint[][]) =>
    alignPeriods(curves, 'month').map((curve) => curve.map(({ value }) => value))
  expect(valuesOf([], points('01-01', '03-01'), points('01-31', '02-29'))).toEqual([
    [],
    ['01-01', undefined, '03-01'],
    ['01-31', '02-29', undefined],
  ])
  expect(valuesOf(points('03-01', '02-01'), points('01-01'))).toEqual([
    ['03-01', '02-01', undefined],
    [undefined, undefined, '01-01'],
  ])
  expect(valuesOf([...points('01-01'), { dateTime: '?', value: 1 }], [{ dateTime: '' }])).toEqual([['01-01'], []])
})
