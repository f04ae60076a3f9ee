import { compareFees } from './compareFees'
import { getDailySelfUseRate, getDailyUse } from './dailyFigures'
import { getWeekOption } from './getWeekOption'

test.each([
  [800, 950, { best: 'demand', saved: 150 }],
  [8000, 6500, { best: 'capacity', saved: 1500 }],
  [900, 900, { best: 'capacity', saved: 0 }],
  [undefined, 6500, undefined],
  [800, null, undefined],
])('of %p by demand and %p by capacity', (demand, capacity, comparison) => {
  expect(compareFees(demand, capacity)).toEqual(comparison)
})

const curve = (tag: string, values: Record<number, number>) => ({
  tag,
  curves: Object.entries(values).map(([date, value]) => ({ dateTime: `2026-05-${date.padStart(2, '0')}`, value })),
})

const month = (value: number) => Object.fromEntries(Array.from({ length: 31 }, (_, day) => [day + 1, value]))

test('figures of a month are paired by their dates, and stacks fit below the axis', () => {
  const { days, scale, bars, rate } = getDailyUse([
    curve('ep', { 1: 7000, 2: 6000, 3: 5000 }),
    curve('selfUseE', { 2: 6345 }),
    curve('epPeak', { 1: 30, 3: 30 }),
    curve('epTotalPeak', { 1: 120, 2: 100, 3: 0 }),
  ])
  expect(days).toHaveLength(3)
  expect(scale.unit).toBe('万kWh')
  expect(scale.max).toBeGreaterThan(1.2345)
  expect(bars.map(({ data }) => data.map(({ value }) => value))).toEqual([
    ['0.70', '0.60', '0.50'],
    ['--', '0.63', '--'],
    ['--', '--', '--'],
  ])
  expect(rate.data).toEqual(['25.00', '--', '--'])
  expect(getDailyUse([curve('epTotal', { 1: 5 })]).days).toEqual([])
})

test('the last page of a month shows the days that are left, the tapped one marked', () => {
  const figures = getDailySelfUseRate([curve('eTotal', month(800)), curve('selfUseRate', month(0.456))])
  const { xAxis, series } = getWeekOption(figures, 28, '2026-05-30')
  const marked = { value: '2026-05-30', textStyle: { color: '#824CAA' } }
  expect(xAxis[0]?.data).toEqual(['2026-05-29', marked, '2026-05-31'])
  expect(series[0]?.data[0]).toMatchObject({
    rows: [
      { name: '日发电量', value: '800.00', unit: 'kWh' },
      { name: '日光伏消纳率', value: '45.60', unit: '%' },
    ],
  })
})
