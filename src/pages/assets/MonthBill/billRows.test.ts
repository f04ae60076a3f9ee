import { billRows, periodOf } from './billRows'

test('a bill has a row for each period with energy, and one for all', () => {
  const bill = {
    eInfo: {
      selfE: 30,
      selfPeriods: [
        { period: 'valley', value: 10 },
        { period: 'peak', value: '20' },
      ],
    },
    profitInfo: {
      selfProfit: 22,
      selfPeriods: [
        { period: 'flat', value: 1 },
        { period: 'peak', value: 22 },
      ],
    },
  }
  expect(billRows(bill, 'self')).toEqual([
    { type: 'valley', generate: 10, income: undefined },
    { type: 'peak', generate: '20', income: 22 },
    { type: 'total', generate: 30, income: 22 },
  ])
  expect(billRows(bill, 'grid')).toEqual([{ type: 'total' }])
})

test.each([
  [{ beginDate: '2026-05-01', endDate: '2026-05-31' }, '2026-05-01 ~ 2026-05-31'],
  [{ beginDate: '2026-05-01', endDate: null }, '2026-05-01 ~ '],
  [{}, ''],
])('%j reads "%s"', (bill, text) => expect(periodOf(bill)).toBe(text))
