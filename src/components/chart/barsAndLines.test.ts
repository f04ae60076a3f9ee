import { fitAxis } from './axes'
import { bars, barsAndLines, line } from './barsAndLines'

test.each([
  ['keeps its reach', { max: 60, interval: 12 }, 0, { min: 0, max: 60, interval: 12 }],
  ['has a length without figures', { max: 0, interval: 0 }, 0, { min: 0, max: 10, interval: 2 }],
  ['goes down in whole intervals', { max: 60, interval: 12 }, -13, { min: -24, max: 60, interval: 12 }],
  ['keeps few lines', { max: 400, interval: 80 }, -320, { min: -320, max: 480, interval: 160 }],
  ['stays round below deep losses', { max: 1, interval: 0.2 }, -2.6e6, { min: -3e6, max: 1e6, interval: 1e6 }],
  ['ends at its last line', { max: 1, interval: 0.2 }, -1.1, { min: -1.2, max: 1.2, interval: 0.4 }],
  ['ends at 0 when all is below', { max: 0, interval: 0 }, -13, { min: null, max: 0, interval: null }],
  ['is left to the chart', {}, 0, { min: 0, max: null, interval: null }],
])('an axis %s', (_what, scale, lowest, axis) => {
  expect(fitAxis(scale, lowest)).toEqual(axis)
})

test('each side has its own axis, deep enough for its stacks', () => {
  const stacked = (name: string, ...values: (number | string)[]) =>
    bars({ name, stack: 'all', data: values.map((value) => ({ value })) })
  const option = barsAndLines({
    columns: ['1月', '2月'],
    left: { unit: '元', max: 10, interval: 2, series: [stacked('光伏', 8, -1), stacked('储能', '-2.50', '--')] },
    right: { unit: '%', max: 100, interval: 20, series: [line({ name: '消纳率', data: [{ value: 80 }] })] },
  })
  expect(option.yAxis.map(({ name, min, max }) => [name, min, max])).toEqual([
    ['元', -4, 10],
    ['%', 0, 100],
  ])
  expect(option.series.map(({ yAxisIndex }) => yAxisIndex)).toEqual([0, 0, 1])
})
