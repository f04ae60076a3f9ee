import {
  commonParseValue,
  getNumber,
  isNumber,
  plainNumber,
  s2n,
  shareOf,
  shiftPoint,
  splitByReg3,
  splitValueByReg3,
  sumOf,
} from './number'

test.each([
  [' -12.5kW', -12.5],
  ['1e3', 1000],
  [0, 0],
  ['', undefined],
  ['kW 12', undefined],
  [Number.NaN, undefined],
  [true, undefined],
  [[5], undefined],
])('the number of %j is %j', (value, number) => {
  expect(s2n(value)).toBe(number)
})

test.each([
  [3, 12, 0.25],
  [5, 4, 1],
  [-1, 4, 0],
  [2, 0, 0],
  [0, 0, 0],
  [2, undefined, 0],
  [null, 4, 0],
])('%j of %j is a share of %j', (part, whole, share) => {
  expect(shareOf(part, whole)).toBe(share)
})

test('only plain decimals are numbers', () => {
  expect([-0.5, '12', '-1.50'].filter(isNumber)).toHaveLength(3)
  expect(['1e5', '+1', '.5', '5.', ' 5', 1e21, null].filter(isNumber)).toEqual([])
})

test('a number is taken as it was meant', () => {
  const typed = ['１２。５', ' ￥ 12,500.00\n', '1,234,567', '3,125', '3／2', '20m²']
  expect(typed.map(plainNumber)).toEqual(['12.5', '12500.00', '1234567', '3,125', '3/2', '20m²'])
})

test.each([
  [1e21, {}, '--'],
  ['-0.5', { valuableType: 'string' }, '-0.5'],
  [7, {}, 7],
  ['x', { valueless: 0 }, 0],
] as const)('%j with %j counts as %j', (value, options, expected) => {
  expect(getNumber(value, options)).toBe(expected)
})

test.each([
  [splitByReg3(1234567.891), '1,234,567.891'],
  [splitByReg3('1234.5678', ' '), '1 234.5 678'],
  [splitValueByReg3('1234567.8元'), '1,234,567.80'],
  [splitValueByReg3(null), '--'],
  [commonParseValue({ value: -1234.5, fixed: 0, isSplit: true }), '-1,235'],
  [commonParseValue({ value: 1234.5 }), '1234.50'],
])('%s stands written as %s', (written, expected) => {
  expect(written).toBe(expected)
})

test.each([
  ['1234567', -4, '123.4567'],
  [1500000, -4, '150'],
  [0.07, -4, '0.000007'],
  ['1000.50', -4, '0.10005'],
  ['2.01', 3, '2010'],
  ['2.0105', 3, '2010.5'],
  ['-0.5', 0, '-0.5'],
  [0, -4, '0'],
  ['0', 3, '0'],
  ['1,000', -4, '--'],
  [undefined, 3, '--'],
])('the point of %j moved by %d places gives %s', (value, places, moved) => {
  expect(shiftPoint(value, places)).toBe(moved)
})

test('a sum is that of the figures that are known', () => {
  expect([sumOf(1, undefined, '2', null), sumOf(0, Number.NaN), sumOf(undefined, null)]).toEqual([3, 0, undefined])
})
