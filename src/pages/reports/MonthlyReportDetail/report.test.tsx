import { render, screen } from '@testing-library/react-native'
import { DevOps } from './DevOps'
import { changeOf } from './profit/change'
import { option } from './profit/option'
import { calculatePartAngles, calculatePath, splitWhole } from './profit/ring'
import { groupFindings } from './suggestions/findings'

test.each([
  [0, '为', '0'],
  [12.5, '上涨', '13%'],
  [-3.2, '下降', '3%'],
  [0.3, '上涨', '0%'],
  [1e-9, '上涨', '0%'],
])('a change of %d percent reads %s %s', (percent, way, value) => {
  expect(changeOf(percent)).toMatchObject({ way, value })
})

test('an unknown change is not told', () => {
  expect([undefined, null, Number.NaN, 'n/a'].map(changeOf)).toEqual([undefined, undefined, undefined, undefined])
})

test.each([
  [
    'a known part',
    30,
    40,
    [
      [0, 0.73],
      [0.75, 0.98],
    ],
  ],
  ['all', 40, 40, [[0, 0.98]]],
  ['more than all', 50, 40, [[0, 0.98]]],
  ['nothing', 0, 40, [[0, 0.98]]],
  [
    'an unknown part',
    undefined,
    40,
    [
      [0, 0.48],
      [0.5, 0.98],
    ],
  ],
  [
    'a part of nothing',
    0,
    0,
    [
      [0, 0.48],
      [0.5, 0.98],
    ],
  ],
  [
    'a very small part',
    0.4,
    40,
    [
      [0, 0.001],
      [0.01, 0.98],
    ],
  ],
])('the ring of %s', (_, part, whole, expected) => {
  const parts = calculatePartAngles(splitWhole(part, whole), 0.02)
  expect(parts.map(({ start, end }) => [start, end].map((at) => Number(at.toFixed(4))))).toEqual(expected)
})

test('a part of a ring is drawn there and back', () => {
  const numbers = (path: string) => path.match(/-?[\d.]+/g)?.map((text) => Number(Number(text).toFixed(3)))
  const there = [32.5, 32.5, 0, 0, 1, 66.5, 34]
  expect(numbers(calculatePath({ start: 0, end: 0.25 }, 68, 32.5))).toEqual([
    34,
    1.5,
    ...there,
    32.5,
    32.5,
    0,
    0,
    0,
    34,
    1.5,
  ])
  expect(calculatePath({ start: 0, end: 0.75 }, 68, 32.5)).toMatch(/0 1 1 .* 0 1 0 /)
})

test.each([
  [100_000, 10_000, ['元', 100_000, 20_000], ['kWh', 10_000, 2000]],
  [100_001, 10_001, ['万元', 15, 3], ['万kWh', 5, 1]],
])('months of up to %d 元 and %d kWh have axes of their own', (totalProfit, totalE, left, right) => {
  const { xAxis, yAxis } = option([{ month: '2026-05-01', totalProfit, totalE }, { month: '2026-06-01' }])
  expect(xAxis[0]?.data).toEqual(['5月', '6月'])
  expect(yAxis.map(({ name, max, interval }) => [name, max, interval])).toEqual([left, right])
})

test('findings are told by group, whatever is missing', () => {
  expect(groupFindings()).toEqual([])
  const groups = groupFindings({
    stationDeviceCleanRecommendDetails: [{ stationName: '东站' }],
    stationInverterStringFallingDetails: [
      { stationName: '西站', inverterStringFallingInfos: [{ deviceName: '1#', stringFallNos: [3, 5] }, {}] },
      { stationName: '南站' },
    ],
    stationPowerFactoryDetails: [{ stationName: '北站', powerFactory: 87 }, { stationName: '中站' }],
  })
  const rows = groups.map(({ title, findings }) => [
    title,
    findings.map(({ list }) => list.map(({ name, value }) => `${name} ${value}`)),
  ])
  expect(rows).toEqual([
    ['发电', [['东站 --'], ['西站的1# 第3、5串存在掉串风险', '西站的-- 第--串存在掉串风险']]],
    ['收益', [['北站 功率因数87.00%', '中站 功率因数--%']]],
  ])
})

test('work that was not needed counts 0, all else that is missing is unknown', async () => {
  const { rerender } = await render(<DevOps />)
  expect([screen.getAllByText('--').length, screen.getAllByText('0').length]).toEqual([8, 3])
  await rerender(
    <DevOps data={{ maintainSummaryInfo: { stationDeviceCleanSummaryInfo: { cleanTotalProfit: '25000' } } }} />,
  )
  screen.getByText('2.50')
  screen.getByText('万元')
})
