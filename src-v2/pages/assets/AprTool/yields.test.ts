import { costsOf, formOf, shownAmount, typedAmount, writeProfit } from './amounts'
import { tagsOf, withRates } from './rates'

test('bars compare each yield with the highest one', () => {
  const rates = (...yields: (number | null)[]) =>
    withRates(yields.map((yearYield) => ({ yearYield }))).map(({ rate }) => rate)
  expect(rates(8, 4, null)).toEqual([100, 50, 0])
  expect(rates(4, 8, -1)).toEqual([50, 100, 0])
  expect(rates(null, 0)).toEqual([0, 0])
})

test.each([
  [{ location: { adm1: '江苏省', adm2: '苏州市' }, powerCapacity: 999 }, ['江苏省·苏州市', '999W']],
  [{ location: { adm1: '江苏省' }, powerCapacity: 1499 }, ['1kW']],
  [{ powerCapacity: 1500 }, ['2kW']],
  [{ powerCapacity: 0 }, []],
])('a station at %j has the tags %j', (station, tags) => {
  expect(tagsOf({ id: 1, ...station })).toEqual(tags)
})

test('costs come back to the platform as they came, or as they were typed', () => {
  const cost = { constructionAmt: 250_000, loanInterestAmt: 123_456.78, operationAmt: null }
  const form = formOf({ cost })
  expect(Object.values(form).map(shownAmount)).toEqual(['25.0000', '12.3457', ''])
  expect(costsOf(form)).toEqual({ ...cost, operationAmt: 0 })
  expect(costsOf({ constructionAmt: typedAmount('1.13'), operationAmt: '0' })).toEqual({
    constructionAmt: 11_300,
    loanInterestAmt: 0,
    operationAmt: 0,
  })
  expect(['12.5万', '1.2.3', '.', '0.123456'].map(typedAmount)).toEqual(['12.5', '1.2', '0.', '0.1234'])
  expect([0, 1_570_172, undefined].map(writeProfit)).toEqual(['0.0000 万元', '157.0172 万元', '-- 万元'])
})
