import { getOption } from './getOption'
import { daysOf } from './ranges'

afterEach(() => jest.useRealTimers())

test.each([
  ['2026-03-15', '12', '2025-03-15', '2026-03-14'],
  ['2026-03-31', '1', '2026-02-28', '2026-03-30'],
  ['2026-01-01', '3', '2025-10-01', '2025-12-31'],
])('on %s the last %s months begin on %s', (today, months, beginDateTime, endDateTime) => {
  jest.useFakeTimers({ now: new Date(`${today}T08:00`) })
  expect(daysOf(months)).toEqual({ beginDateTime, endDateTime })
})

test.each([
  ['profit', 100_000, { name: '元', max: 100_000, interval: 20_000 }, '100000.00'],
  ['profit', 100_001, { name: '万元', max: 15, interval: 3 }, '10.00'],
  ['elec', 12_000, { name: 'kWh', max: 12_000, interval: 2400 }, '12000.00'],
  ['selfUse', 180, { name: '%', max: 100, interval: 20 }, '180.00'],
] as const)('%s up to %d', (kind, value, axis, text) => {
  const points = [{ dateTime: '2026-03-01 00:00:00' }, { dateTime: '2026-03-02 00:00:00', value }]
  const { yAxis, series } = getOption({ points, kind, name: '' })
  expect(yAxis[0]).toMatchObject({ min: 0, ...axis })
  expect(series[0]?.data).toMatchObject([{ value: '--' }, { value: text }])
})
