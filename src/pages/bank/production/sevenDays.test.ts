import { getSevenDaysOption } from './sevenDays'

const days = (...earned: (number | null | undefined)[]) =>
  earned.map((stationProfit, index) => ({ time: `2024-04-${28 + index} 00:00:00`, stationProfit }))

test.each([
  [[7.5, 2], '元', 8, 1.6, ['7.50', '2.00']],
  [[800, 12345], '元', 13000, 2600, ['800.00', '12345.00']],
  [[123456, 1000], '万元', 15, 3, ['12.35', '0.10']],
  [[undefined, 20, null], '元', 20, 4, ['--', '20.00', '--']],
  [[0, 0], '元', 1, 0.2, ['0.00', '0.00']],
  [[], '元', 1, 0.2, []],
])('%j are drawn in %s', (earned, unit, max, interval, values) => {
  const chart = getSevenDaysOption(days(...earned))
  expect(chart.unit).toBe(unit)
  expect(chart.option.yAxis[0]).toMatchObject({ max, interval })
  expect(chart.option.series[0]?.data.map(({ value }) => value)).toEqual(values)
})

test('the last day is called yesterday', () => {
  expect(getSevenDaysOption(days(1, 2, 3)).option.xAxis[0]?.data).toEqual(['04.28', '04.29', '昨日'])
})
