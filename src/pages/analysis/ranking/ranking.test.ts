import { conditionsOf, firstQuery, getRegionColumns, getTimeColumns, titlesOf } from '../scoreRank/query'
import { firstMonth, monthIn, rankedMonths } from './months'

const on = (year: number, month: number, day: number) => jest.setSystemTime(new Date(year, month - 1, day, 8))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test.each([
  // today, the first month offered, and the last, which is also the one to begin with
  [[2026, 6, 16], '2026/1', '2026/6'],
  [[2026, 6, 1], '2026/1', '2026/5'],
  [[2026, 1, 2], '2026/1', '2026/1'],
  [[2026, 1, 1], '2025/1', '2025/12'],
] as const)('on %j months from %s to %s are ranked', (today, from, to) => {
  const [year, month, day] = today
  on(year, month, day)
  const told = (date: Date) => `${date.getFullYear()}/${date.getMonth() + 1}`
  const { minDate, maxDate } = rankedMonths()
  expect([told(minDate), told(maxDate), told(firstMonth({}))]).toEqual([from, to, to])

  const [latest, ...earlier] = getTimeColumns()
  expect(`${latest?.value}/${Number(latest?.children?.[0]?.value)}`).toBe(to)
  expect(latest?.children).toHaveLength(maxDate.getMonth() + 1)
  expect(earlier).toHaveLength(9)
  expect(earlier.every(({ children }) => children?.length === 12)).toBe(true)
  expect(firstQuery().time).toEqual([latest?.value, latest?.children?.[0]?.value])
})

test('a report leads to its month, whatever else its date holds', () => {
  on(2026, 2, 10)
  expect(firstMonth({ date: '2025-12-01 00:00:00' }).getMonth()).toBe(11)
  expect(firstMonth({ date: 'soon' }).getMonth()).toBe(1)
  expect(['2025-12-01', '2025-13', 'soon', null, undefined].map(monthIn)).toEqual([11, ...Array(4).fill(undefined)])
})

test.each([
  [['全部', '全部'], '全部', undefined],
  [['江苏省', '全部'], '江苏省', '江苏省'],
  [['江苏省', '苏州市'], '江苏省,苏州市', '江苏省苏州市'],
])('the region %j reads %s and asks for %s', (region, title, area) => {
  const query = { time: ['2025', '03'], region, system: ['Ess_Station'] }
  expect(titlesOf(query)).toEqual({ time: '2025/03', region: title, system: '储能' })
  expect(conditionsOf(query)).toEqual([
    { column: 'month', matchType: 'Equals', matchValue: '2025-03' },
    ...(area ? [{ column: 'areaBelong', matchType: 'Like', matchValue: area }] : []),
    { column: 'systemType', matchType: 'Equals', matchValue: 'Ess_Station' },
  ])
})

test('a province without cities can be chosen as a whole', () => {
  const labels = getRegionColumns([
    { name: '江苏省', adcode: 320000, citydistrictList: [{ name: '苏州市', adcode: 320500 }] },
    { name: '海南省', adcode: 460000 },
  ]).map(({ label, children }) => [label, children?.map((city) => city.label)])
  expect(labels).toEqual([
    ['全部', ['全部']],
    ['江苏省', ['全部', '苏州市']],
    ['海南省', ['全部']],
  ])
})
