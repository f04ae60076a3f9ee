import { buildYearChartData } from './CalculationResult/buildYearChartData'
import { environmentFigures, incomeFigures } from './CalculationResult/resultFigures'
import { yearChartOption } from './CalculationResult/yearChartOption'
import { costRows, priceRows, projectRows } from './PvCalculationProjectInfo/projectRows'

test.each([
  [7.3, 8, 1.6, '元', '7.30'],
  [73, 80, 16, '元', '73.00'],
  [730, 800, 160, '元', '730.00'],
  [10_000, 10_000, 2000, '元', '10000.00'],
  [12_000, 5, 1, '万元', '1.20'],
  [73_000, 10, 2, '万元', '7.30'],
  [730_000, 75, 15, '万元', '73.00'],
  [7_300_000, 730, 146, '万元', '730.00'],
])('an income of %d reaches up an axis to %d by %d %s', (top, max, interval, unit, shown) => {
  const { realDatas, ...axis } = buildYearChartData([{ value: top }, { value: -5 }, {}], '元')
  expect(axis).toEqual({ name: '年收益', max, interval, unit })
  expect(realDatas.map(({ value }) => value)).toEqual([shown, '0.00', '--'])
})

test('of 25 years the first and each fifth are drawn, and only these scale the axis', () => {
  const years = Array.from({ length: 25 }, (_, index) => ({ dateTime: index + 1, value: index === 1 ? 9e6 : 100 }))
  const { xAxis, yAxis } = yearChartOption(years, 'kwh')
  expect(xAxis[0]?.data).toEqual(['第1年', '第5年', '第10年', '第15年', '第20年', '第25年'])
  expect(yAxis[0]).toMatchObject({ name: 'kwh', max: 100 })
})

test('the figures of a result come in their units; what is missing is no 0', () => {
  const told = (rows: { value: string; unit: string }[]) => rows.map(({ value, unit }) => value + unit)
  const income = {
    collectionRatio: '8.456',
    yearAverageGenerateE: 10_000,
    totalInvestment: 12_345,
    energySaving: -12_345,
  }
  expect(told(incomeFigures(income))).toEqual(['8.46%', '1.00万kWh', '1.23万元', '--元', '--元', '-1.23万元'])
  const saved = { standardCoal: 123_450, nox: 150_000_000, carbonDioxide: null }
  expect(told(environmentFigures(saved))).toEqual(['123.45吨', '15.00万吨', '--吨', '--吨'])
})

test('what was asked reads as it was sent', () => {
  const provinces = [{ value: '320000', label: '江苏省', children: [{ value: '320500', label: '苏州市' }] }]
  const values = (rows: { value: string }[]) => rows.map(({ value }) => value)
  const project = { projectName: '', roofArea: 120.5, roofType: 2, loanRatio: 80, adcode: 320500, yearUseE: 0 }
  expect(values(projectRows(project, provinces))).toEqual([
    ...['--', '120.5㎡', '彩钢瓦屋面', '--元/w', '80%', '江苏省苏州市', '--'],
  ])
  expect(values(projectRows({ adcode: '320000' }, provinces))[5]).toBe('--')
  expect(values(costRows({ subsidy: 0 }))).toEqual(['0元', '--元', '--元', '--元'])
  expect(priceRows({ fixedPrice: 0.6 })[1]).toEqual({ label: '--', value: '0.6元/度' })
  expect(values(priceRows({ priceMode: 2, sellingPrice: 0.8, priceDiscount: 85 }))).toEqual([
    ...['折扣电价', '0.8元/度', '85%'],
  ])
})
