import { figureText, readingRows, sharesOf, wholeReading } from './figures'

test.each([
  [0, undefined, '0.00'],
  [12.5, undefined, '12.50'],
  [0.5, 6, '0.500000'],
  ['上期电表\n示数', undefined, '上期电表\n示数'],
  ['', undefined, '/'],
  [null, undefined, '/'],
])('a table shows %p with %p decimals as %s', (value, decimals, text) => {
  expect(figureText(value, decimals)).toBe(text)
})

test.each([
  [0.3, '30%', '70%'],
  [0.7, '70%', '30%'],
  [0, '--%', '100%'],
  [1, '100%', '--%'],
  [null, '--%', '--%'],
])('an investor who gets %p has %s, the site %s', (part, investor, site) => {
  expect(sharesOf(part)).toEqual({ investor, site })
})

test('a meter that was read as a whole still has its multiplier in every period', () => {
  const meter = { multiplier: 80, periodInfos: [{ periodType: 'total', preReading: 1, currentReading: 3, e: 160 }] }
  const [before, , , multiplier, energy] = readingRows(meter)
  expect(before).toMatchObject({ peak: undefined, total: 1 })
  expect(multiplier).toMatchObject({ critical: 80, deep: 80, total: 80 })
  expect(energy).toMatchObject({ peak: undefined, total: 160 })
  expect(wholeReading(meter)).toMatchObject({ preReading: 1, currentReading: 3, multiplier: 80 })
  expect(wholeReading({})).toEqual({ multiplier: undefined })
})
