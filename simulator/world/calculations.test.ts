import { businessPrice, Calculations, resultOf, yearOpCost } from './calculations'
import { Clock } from './clock'

const sum = (list: { value: number }[]) => list.reduce((total, { value }) => total + value, 0)

test('a calculation is found again, changed, and its years add up', () => {
  const calculations = new Calculations(new Clock())
  const form = {
    ...{
      projectName: '新项目',
      roofArea: '10000',
      roofType: 2,
      pricePerWatt: '3.5',
      loanRatio: '80',
      adcode: '320500',
    },
    ...{ yearUseE: '300', priceMode: 1, fixedPrice: '0.6', yearOpCost: yearOpCost(10000, 2) },
  }
  const { id } = calculations.save('1001', form)
  expect(calculations.of('1001')[0]).toMatchObject({ id, projectName: '新项目' })
  expect(calculations.of('1002').map((other) => other.id)).not.toContain(id)

  const first = resultOf(calculations.save('1001', form, id))
  expect(sum(first.yearGenerateEList)).toBeCloseTo(first.totalGenerateE, 0)
  expect(sum(first.yearPreTaxProfitList)).toBeCloseTo(first.totalPreTaxProfit, 0)
  expect(first.staticInvestmentPeriod).toBeGreaterThan(4)
  expect(first.staticInvestmentPeriod).toBeLessThan(12)

  const dearer = resultOf(calculations.save('1001', { ...form, pricePerWatt: '5' }, id))
  expect(dearer.investmentReturnRatio).toBeLessThan(first.investmentReturnRatio)
  const unfinanced = resultOf(calculations.save('1001', { ...form, loanRatio: '0' }, id))
  expect(unfinanced.generateProfit).toBeGreaterThan(first.generateProfit)
  expect(calculations.of('1001').filter((other) => other.projectName === '新项目')).toHaveLength(1)
  expect(businessPrice('320000')).toBe(businessPrice('320500'))
})
