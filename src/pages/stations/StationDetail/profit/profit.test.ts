import { itemsOf, settingsOf } from '@/components/bill/cost/items'
import { getDayProfitOption } from './days/getDayProfitOption'
import { getMonthIncomeOption } from './months/getMonthIncomeOption'
import { obstacleOf, yearsOf } from './return/payback'
import { optionAt, optionsOf } from './systems'

test('a single system stands for its station; among several an unknown one gives way to the overview', () => {
  const pv = { systemId: 7, systemType: 'DistributedPV', systemName: '屋顶光伏' } as const
  const storage = { systemId: 8, systemType: 'Ess_Station' } as const
  expect(optionAt(optionsOf([pv]), '8')).toMatchObject({ systemId: '7', systemType: 'DistributedPV' })
  const options = optionsOf([pv, storage])
  expect(options.map(({ label }) => label)).toEqual(['概览', '屋顶光伏', undefined])
  expect([undefined, '8', '9'].map((id) => optionAt(options, id).systemType)).toEqual([
    'OverView',
    'Ess_Station',
    'OverView',
  ])
})

test.each([
  [{}, 'construction'],
  [{ isAllSystemInService: true, totalCost: null }, 'noCosts'],
  [{ isAllSystemInService: true, totalCost: 0 }, 'unclear'],
  [{ isAllSystemInService: true, totalCost: 9, estimatedPaybackDays: -1 }, 'unclear'],
  [{ isAllSystemInService: true, totalCost: 9, estimatedPaybackDays: 0 }, undefined],
])('whether the return of %j can be told', (summary, obstacle) => {
  expect(obstacleOf(summary)).toBe(obstacle)
})

test('costs go to the form and back as they are, and years have two decimals', () => {
  const items = itemsOf({ buildCost: 1200, maintainCost: '30.5' })
  expect(items.map(({ code, value }) => [code, value])).toEqual([
    ['TotalCost', 1200],
    ['MaintenanceCost', '30.5'],
    ['FinancialCost', '0'],
  ])
  expect(settingsOf(items)).toEqual({ buildCost: 1200, maintainCost: '30.5', financingCost: '0' })
  expect(itemsOf({ financingCost: '' })[2]?.value).toBe('')
  expect([730, null, undefined].map((days) => yearsOf(days)[0])).toEqual(['2.00', '0.00', '--'])
})

describe('the week', () => {
  const axesOf = (stationProfit: number | null, electricity: number | null) => {
    const option = getDayProfitOption([{ time: '2024-03-15 00:00:00', stationProfit, electricity }])
    return option.yAxis.map(({ name, max, interval }) => [name, max, interval])
  }
  test.each([
    [57.3, 8000, ['元', 60, 12], ['kWh', 8000, 1600]],
    [123456, 54321, ['万元', 15, 3], ['万kWh', 10, 2]],
    [100000, 10000, ['元', 100000, 20000], ['kWh', 10000, 2000]],
    [0, null, ['元', 10, 2], ['kWh', 10, 2]],
  ])('of %s 元 and %s kWh fits its axes', (profit, energy, left, right) => {
    expect(axesOf(profit, energy)).toEqual([left, right])
  })
})

test('months are counted in 万 from 100 000 on, and the present one has a name', () => {
  jest.useFakeTimers({ now: new Date('2024-03-15T10:00:00') })
  const draw = (highest: number) =>
    getMonthIncomeOption(
      [
        [
          { dateTime: '2024-02-01 00:00:00', value: highest },
          { dateTime: '2024-03-01 00:00:00', value: null },
        ],
      ],
      [{ name: '消纳', color: '#000' }],
      '元',
    )
  expect(draw(99999).series[0]?.data).toEqual([
    { value: 99999, unit: '元' },
    { value: 0, unit: '元' },
  ])
  expect(draw(1e5).series[0]?.data[0]).toEqual({ value: 10, unit: '万元' })
  expect(draw(1).xAxis[0]?.data).toEqual(['2月', '当月'])
  jest.useRealTimers()
})
