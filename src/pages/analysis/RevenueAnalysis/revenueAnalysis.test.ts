import { rowsOf } from './details'
import { limitsOf, rangeUntil } from './range'

test.each([
  ['2024-03-14', 'day', '2024-03-08 00:00:00', '2024-03-14 23:59:59'],
  ['2024-03-14', 'month', '2023-10-14 00:00:00', '2024-03-14 23:59:59'],
  ['2024-03-14', 'year', '2022-03-13 10:00:00', '2024-03-13 10:00:00'],
  ['2024-03-01', 'day', '2024-02-24 00:00:00', '2024-03-01 23:59:59'],
  ['2024-03-01', 'month', '2023-09-01 00:00:00', '2024-02-01 23:59:59'],
  ['2024-03-01', 'year', '2021-02-28 10:00:00', '2023-02-28 10:00:00'],
  ['2024-01-01', 'month', '2023-07-01 00:00:00', '2023-12-01 23:59:59'],
  ['2024-01-01', 'year', '2020-12-31 10:00:00', '2022-12-31 10:00:00'],
  ['2024-07-31', 'month', '2024-02-29 00:00:00', '2024-07-31 23:59:59'],
] as const)('until %s by %s', (date, level, begin, end) => {
  const asked = new Date(`${date}T10:00:00`)
  expect(rangeUntil(asked, level)).toEqual([begin, end])
  expect(rangeUntil(asked, level, '2020-01-01 08:00:00')).toEqual([begin, end])
  // A system that began later has nothing to tell, but the range stays one.
  expect(rangeUntil(asked, level, '2025-01-01 08:00:00')).toEqual([begin, end])
})

test('a young system is asked for nothing before its start, and has one date to look at in its first week', () => {
  jest.useFakeTimers({ now: new Date('2024-03-17T10:00:00') })
  expect(rangeUntil(new Date('2024-03-16T10:00:00'), 'day', '2024-03-10 09:30:00')[0]).toBe('2024-03-10 09:30:00')
  // On the 1st the usual months and years end before it began.
  for (const level of ['month', 'year'] as const)
    expect(rangeUntil(new Date('2024-06-01T10:00:00'), level, '2024-05-30 00:00:00')).toEqual([
      '2024-05-30 00:00:00',
      '2024-06-01 23:59:59',
    ])
  const days = (production?: string) => Object.values(limitsOf(production)).map((date) => date?.getDate())
  expect(days('2024-03-08 09:30:00')).toEqual([14, 16])
  expect(days('2024-03-15 09:30:00')).toEqual([16, 16])
  expect(days()).toEqual([undefined, 16])
  jest.useRealTimers()
})

test('rows follow the first curve, the newest first; what is missing or 0 is not known yet', () => {
  const points = (...values: (number | null)[]) =>
    values.map((value, day) => ({ dateTime: `2024-03-0${day + 1} 00:00:00`, value }))
  expect(
    rowsOf([
      { tag: 'selfProfit', curves: points(5, 0) },
      { tag: 'gridProfit', curves: points(null, 7, 9) },
      { tag: 'selfProfitPeak' },
    ]),
  ).toEqual([
    { dateTime: '2024-03-02', values: { gridProfit: 7 } },
    { dateTime: '2024-03-01', values: { selfProfit: 5 } },
  ])
})
