import { achievementOption } from './achievementOption'
import { energyPair, guaranteesOf, isBehind, monthShares } from './progress'
import { trendOption } from './trendOption'

const guarantee = (monthActualE: unknown, monthGuaranteeE: unknown, monthElapsedDays: unknown, monthTotalDays = 30) =>
  ({ stationId: 1, monthActualE, monthGuaranteeE, monthElapsedDays, monthTotalDays }) as Parameters<typeof isBehind>[0]

test.each([
  ['less than its share of the days', guarantee(3000, 10000, 10), true, 30],
  ['more', guarantee('3400', '10000', '10'), false, 34],
  ['exactly as much', guarantee(1, 3, 10), false, 100 / 3],
  ['missing before a day is over', guarantee(undefined, 10000, 0), false, 0],
  ['missing later', guarantee('', 10000, 1), true, 0],
  ['below 0', guarantee(-1, 10000, 0), true, 0],
  ['without a guarantee', guarantee(500, 0, 10), false, 100],
  ['nothing of nothing', guarantee(0, 0, 10), false, 0],
])('a month with %s', (_, month, behind, power) => {
  expect(isBehind(month)).toBe(behind)
  expect(monthShares(month).powerPercentage).toBeCloseTo(power)
})

test('energy and its guarantee are told in one unit', () => {
  expect(energyPair(9999.99, 9000, 1e4)).toEqual({ actual: '9999.99', guaranteed: '9000.00', unit: 'kWh' })
  expect(energyPair(9999.99, 10000, 1e4)).toEqual({ actual: '1.00', guaranteed: '1.00', unit: '万kWh' })
  expect(energyPair(120_000, 90_000, 1e5)).toEqual({ actual: '12.00', guaranteed: '9.00', unit: '万kWh' })
  expect(energyPair(null, '50000', 1e4)).toEqual({ actual: '--', guaranteed: '5.00', unit: '万kWh' })
})

test('a station has the guarantees of its systems or its own', () => {
  const own = guarantee(1, 1, 1)
  expect(guaranteesOf({ id: 7, systemList: [own, own] })).toEqual([own, own])
  expect(guaranteesOf({ id: 7, projectName: '一厂' })).toEqual([])
  expect(guaranteesOf({ ...own, id: 7 })).toMatchObject([own])
})

describe('charts', () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 8, 1, 9) }))
  afterEach(() => jest.useRealTimers())

  const axisOf = ({ yAxis: [axis] }: { yAxis: object[] }) => axis

  test('the days share an axis and tell what is missing', () => {
    const trend = trendOption([
      { month: '2026-09-01 00:00:00', guaranteeE: 12345, theoreticalE: 10001 },
      { month: '2026-09-02 00:00:00', guaranteeE: 12345, theoreticalE: 10001, actualE: 5000 },
    ])
    expect(axisOf(trend)).toMatchObject({ name: '万kWh', max: 5, interval: 1 })
    expect(trend.xAxis[0]?.data).toEqual(['2026-09-01', '2026-09-02'])
    const [, , actual] = trend.series
    expect(actual?.data.map(({ rows: [row] }) => row?.value)).toEqual([null, 0.5])
  })

  test('on the first of a month its only day waits for figures', () => {
    const trend = trendOption([])
    expect(trend.xAxis[0]?.data).toEqual(['2026-09-01'])
    expect(trend.series.map(({ data: [day] }) => day?.rows[0]?.value)).toEqual([null, null, null])
  })

  test('months are told in percent of their guarantee, the present one as the fourth', () => {
    const months = Array.from({ length: 12 }, (_, index) => ({
      month: `2026-${String(index + 1).padStart(2, '0')}`,
      actualE: index < 9 ? 6500 : null,
      guaranteeE: index === 1 ? 0 : 5000,
    }))
    const option = achievementOption(months)
    expect(axisOf(option)).toMatchObject({ name: '%', max: 200, interval: 40 })
    expect(option.series[0]?.data.map(({ value }) => value).slice(0, 3)).toEqual([130, null, 130])
    expect(option.dataZoom).toMatchObject([{ startValue: 5, endValue: 10 }])
    expect(achievementOption(null).xAxis[0]?.data).toHaveLength(9)
  })
})
