import { addOverview, addStatistics, moneyOf } from './figures'
import { getTrend } from './getTrend'
import { powerFactorOf } from './powerFactorOf'
import { textOf } from './useAnnouncement'

const months = (...values: (number | null)[]) =>
  values.map((value, index) => ({ dateTime: `2026-0${index + 1}-01 00:00:00`, value }))

function drawn(kind: 'profit' | 'elec', ...values: (number | null)[]) {
  const curve = months(...values)
  const { yAxis, series } = getTrend(kind, { monthlyProfitCurve: curve, monthlyPowerEleCurve: curve })
  const [axis] = yAxis
  return [axis?.name, series[0]?.data.map(({ value }) => value ?? null), axis?.min, axis?.max, axis?.interval]
}

test.each([
  ['profit', [20000, 150000, 80000], ['万元', [2, 15, 8], 0, 15, 3]],
  ['profit', [96, -12], ['元', [96, -12], -15, 100, 23]],
  ['profit', [1e6, null, 1239999], ['百万元', [1, null, 1.23], 0, 5, 1]],
  ['profit', [25e6], ['千万元', [2.5], 0, 5, 1]],
  ['profit', [1.5e8], ['亿元', [1.5], 0, 5, 1]],
  ['elec', [99999], ['kWh', [99999], 0, 100000, 20000]],
  ['elec', [123456, 30], ['万kWh', [12.34, 0], 0, 15, 3]],
] as const)('the trend of %s %j is drawn as %j', (kind, values, expected) => {
  expect(drawn(kind, ...values)).toEqual(expected)
})

test('months without any revenue leave an axis that can be drawn', () => {
  const [, , min, max] = drawn('profit', 0, 0)
  expect(Number(max)).toBeGreaterThan(Number(min))
})

test('each month tells its own second figure, from what the platform sent', () => {
  const curves = {
    monthlyProfitCurve: months(250_000, 1200, 10),
    monthlyPowerEleCurve: months(500_000, 30, 0),
    monthlyProfitAndEleDetails: [{ month: '2026-01-01', selfUseElec: 30, upGridElec: 70 }],
  }
  const second = (kind: 'profit' | 'elec') => getTrend(kind, curves).series[0]?.data.map(({ rows }) => rows[1]?.value)
  expect(second('profit')).toEqual([0.5, 40, undefined])
  expect(second('elec')).toEqual([30, 0, 0])
})

test('a later answer takes nothing away that it does not mention', () => {
  const first = addOverview(
    { summary: {}, today: {} },
    {
      myAssetSummariesResp: { totalProfit: 5, stationCount: 3 },
      myAssetTodayRoiResp: { todayPowerElec: 7 },
    },
  )
  const later = addOverview(first, { myAssetSummariesResp: { totalProfit: 0, stationCount: 4 } })
  expect(later).toMatchObject({ summary: { totalProfit: 5, stationCount: 4 }, today: { todayPowerElec: 7 } })
  expect(addOverview(later, {}).summary).toEqual({})

  const statistics = addStatistics({ newGrid: {}, powerFactor: {} }, { alarmCount: { totalCount: 2 } })
  expect(addStatistics(statistics, {}).alarmCount).toBe(2)
})

test('a missing amount has no unit', () => {
  expect([moneyOf(1e5), moneyOf(undefined)]).toEqual([
    { value: '10.00', unit: '万元' },
    { value: '--', unit: '' },
  ])
})

test('stations at risk come before those without', () => {
  const group = (allStationCount: number) => ({ allStationCount })
  const counts = [
    { riskCount: group(1), noRiskCount: group(5) },
    { riskCount: group(0), noRiskCount: group(5), noPfCount: group(3) },
    { noPfCount: group(3) },
    {},
  ].map((groups) => powerFactorOf(groups).count)
  expect(counts).toEqual([1, 5, 3, 0])
})

const content = '今晚\n升级'
test.each([
  [{ content, publishStatus: '1', status: 0 }, '今晚升级'],
  [{ content, startTime: '2020-01-01 00:00:00', endTime: '2999-01-01 00:00:00' }, '今晚升级'],
  [{ content, startTime: '2999-01-01 00:00:00' }, ''],
  [{ content, endTime: '2020-01-01 00:00:00' }, ''],
  [{ content, status: 1 }, ''],
  [{ content, publishStatus: '0' }, ''],
  [{ content: '\n' }, ''],
])('the announcement %j reads "%s"', (announcement, text) => {
  expect(textOf(announcement)).toBe(text)
})
