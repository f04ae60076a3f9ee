import { totalText } from '../billTexts'
import { cellText, inOrder, meterText, sumText } from './cells'
import { shortPeriod, writeDays } from './writePeriod'

test.each([
  [0.5, 6, '0.500000'],
  [0.6523, undefined, '0.6523'],
  [12.5, 2, '12.50'],
  ['12.5', 2, '12.5'],
  [0, 2, '/'],
  ['', 2, '/'],
  [null, 2, '/'],
  [undefined, 6, '/'],
])('a table shows %p with %p decimals as %s', (value, decimals, text) => {
  expect(cellText(value, decimals)).toBe(text)
})

test('a sum of 0 is a figure, and what a meter did not tell is none', () => {
  expect([1234.5, 0, null].map(sumText)).toEqual(['¥ 1234.50', '0.00', '/'])
  expect([{ electricity: 0 }, { electricity: null }, {}].map(meterText)).toEqual(['0.00', '', '/'])
})

test('rows stand in the order of the day, the first of each period', () => {
  const rows = inOrder([
    { periodType: 'total', e: 3 },
    { periodType: 'peak', e: 1 },
    { periodType: 'peak', e: 2 },
  ])
  expect(rows.map(({ e }) => e)).toEqual([undefined, 1, undefined, undefined, undefined, 3])
  expect(inOrder(null)).toHaveLength(6)
})

test('periods name both their ends, or nothing', () => {
  const winter = { settlementStartTime: '2023-12-16', settlementEndTime: '2024-01-15' }
  expect(shortPeriod(winter)).toBe('2023 12/16-/01/15')
  expect(shortPeriod({ ...winter, settlementEndTime: null })).toBe('--')
  expect(writeDays('2024-3-5', '2024-3-31')).toBe('2024/03/05～2024/03/31')
})

test.each([
  [{ totalPayAmount: 0, lateFeeFullReliefFlag: null, lateFeeAmount: 5 }, '0元'],
  [{ totalPayAmount: 100.5, lateFeeFullReliefFlag: false, lateFeeAmount: 5 }, '100.5元（滞纳金5元）'],
  [{ lateFeeFullReliefFlag: false }, '--元（滞纳金--元）'],
])('the total of %j reads %s', (bill, text) => {
  expect(totalText(bill)).toBe(text)
})
