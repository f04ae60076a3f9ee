import { isTooLong, lastSixMonths } from './months'
import { trendOptions } from './trendOptions'

afterEach(() => jest.useRealTimers())

test.each([
  ['2026-03-01T08:00', ['2025-09', '2026-02']],
  ['2026-03-02T08:00', ['2025-10', '2026-03']],
  ['2026-01-01T08:00', ['2025-07', '2025-12']],
])('on %s the months until yesterday are shown', (now, range) => {
  jest.useFakeTimers({ now: new Date(now) })
  expect(lastSixMonths()).toEqual(range)
})

test('at most twelve months are looked at together', () => {
  expect(isTooLong(['2025-03', '2026-02'])).toBe(false)
  expect(isTooLong(['2025-01', '2026-01'])).toBe(true)
  expect(isTooLong(['2020-01', ''])).toBe(false)
})

const rowsOf = (curve: Parameters<typeof trendOptions>[0]) =>
  trendOptions(curve).series.map(({ data }) =>
    (data as { rows?: { name: string; value?: string }[] }[]).map(({ rows = [] }) =>
      rows.map(({ name, value }) => `${name} ${value}`).join(),
    ),
  )

test('a power factor stands beside the one of the same time without improvement', () => {
  const pfList = [
    { time: '2026-01', value: 0.9 },
    { time: '2026-02', value: null },
    { time: '2026-03', value: 0.95 },
  ]
  expect(rowsOf({ pfList, pfBeforeList: [{ time: '2026-03', value: 0.8 }, { time: '2026-02' }] })).toEqual([
    ['改善后 0.90', '改善后 undefined', '改善后 0.95'],
    ['', '改善前 undefined', '改善前 0.80'],
  ])
  expect(rowsOf({ pfList })).toEqual([
    ['关口点 0.90', '关口点 undefined', '关口点 0.95'],
    ['', '', ''],
  ])
})
