import { figures, totalsOf } from './totals'

test.each([
  [figures.electricity, 512.25, '512.25 Wh'],
  [figures.electricity, 0.1 + 0.2, '0.3 Wh'],
  [figures.electricity, 1000, '1000 Wh'],
  [figures.electricity, 2_500_000, '2.50 MWh'],
  [figures.electricity, undefined, '-- Wh'],
  [figures.powerCapacity, 1000, '1000 W'],
  [figures.powerCapacity, 2500, '2.50 KW'],
  [figures.powerCapacity, 3e9, '3.00 GW'],
  [figures.saveStandardCoal, 10_001, '1.00 万ton'],
  [figures.money, 10_000, '10000.00 元'],
  [figures.money, 123_456, '12.35 万元'],
  [figures.money, -123_456, '-123456.00 元'],
])('the panel of the map writes a total (%#)', (write, total, text) => {
  expect(write(total).join(' ')).toBe(text)
})

test('a total counts what is known, and is missing where no station tells it', () => {
  const stations = [{ profit: 5, electricity: null }, { profit: null, outProfit: 3 }, { profit: 7 }]
  expect(totalsOf(stations)).toEqual({ electricity: 0, totalProfit: 12, outProfit: 3, totalNum: 3 })
  expect(totalsOf([])).toEqual({ totalNum: 0 })
})
