import { buildCurveQuery } from './buildCurveQuery'
import { getRevenueChartOption } from './getRevenueChartOption'
import { toCurveSeries } from './useProfitCurves'

describe('without a range the curves end yesterday', () => {
  beforeEach(() => jest.useFakeTimers())
  afterEach(() => jest.useRealTimers())

  test.each([
    ['2024-03-15T10:20:30', 'day', {}, '2024-03-08 10:20:30', '2024-03-14 23:59:59'],
    ['2024-03-15T10:20:30', 'month', {}, '2023-10-01 00:00:00', '2024-03-14 23:59:59'],
    ['2024-03-15T10:20:30', 'year', {}, '2022-01-01 00:00:00', '2024-03-14 23:59:59'],
    ['2024-03-01T10:00:00', 'month', {}, '2023-09-01 00:00:00', '2024-02-29 23:59:59'],
    ['2024-01-01T10:00:00', 'month', {}, '2023-07-01 00:00:00', '2023-12-31 23:59:59'],
    ['2024-01-01T10:00:00', 'year', {}, '2021-01-01 00:00:00', '2023-12-31 23:59:59'],
    ['2024-03-15T10:00:00', 'month', { productionTime: '2023-12-20 08:00:00' }, '2023-12-20 08:00:00', undefined],
    ['2024-03-15T10:00:00', 'month', { productionTime: '2020-12-20 08:00:00' }, '2023-10-01 00:00:00', undefined],
    ['2024-03-15T10:00:00', 'month', { range: ['', '2024-02-02'] }, '2023-10-01 00:00:00', '2024-02-02 00:00:00'],
  ] as const)('%s, by %s %j', (now, dateType, more, startTime, endTime = '2024-03-14 23:59:59') => {
    jest.setSystemTime(new Date(now))
    expect(buildCurveQuery({ id: '7', requestType: 'pvE', dateType, ...more })).toEqual({
      dimension: dateType,
      queryTags: ['selfUseE', 'gridE', 'selfUseRate'],
      startTime,
      endTime,
      id: '7',
    })
  })
})

const curve = (tag: string, ...values: (number | null)[]) =>
  toCurveSeries({ tag, curves: values.map((value, day) => ({ dateTime: `2024-03-0${day + 1} 00:00:00`, value })) })

const axesOf = (option: ReturnType<typeof getRevenueChartOption>) =>
  option?.yAxis.map(({ name, min, max, interval }) => [name, min, max, interval])

test('stacks, a price and a rate have axes that fit them', () => {
  expect(getRevenueChartOption([], 'day')).toBeNull()

  const profit = [curve('gridProfit', 8000, 5000), curve('selfProfit', 4000), curve('weightedEPrice', 0.5)]
  const option = getRevenueChartOption(profit, 'day', 0)
  expect(axesOf(option)?.[0]).toEqual(['万元', 0, 1.5, 0.3])
  expect(option?.series.map(({ name, data }) => [name, ...data.map(({ value }) => value)])).toEqual([
    ['消纳收益', '0.40', '--'],
    ['上网收益', '0.80', '0.50'],
    ['度电收益', '0.50', '--'],
  ])

  const energy = [curve('selfUseE', 10, 0), curve('gridE', 5, 0), curve('selfUseRate', 1.2, null)]
  const rates = getRevenueChartOption(energy, 'month')
  expect(axesOf(rates)?.[1]).toEqual(['%', 0, 100, 20])
  expect(rates?.series.at(-1)?.data.map(({ value }) => value)).toEqual(['120.00', '--'])
})

test('a loss is drawn below 0', () => {
  const storage = [curve('enCostCeTotal', 30), curve('enCostDischargeTotal', 20), curve('arbitrageProfitSS', -10)]
  expect(axesOf(getRevenueChartOption(storage, 'day'))?.[1]?.[1]).toBeLessThanOrEqual(-10)
})
