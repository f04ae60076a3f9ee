import { render, screen } from '@testing-library/react-native'
import dayjs from 'dayjs'
import { SYSTEM_TYPE_ENUM } from '@/utils/codes/system'
import { monthsOf, shownDate, stepFrom } from './dates'
import { dayParts, periodsByHour } from './hours'
import { handlePriceInfos, monthRange, neighbour } from './monthPrices'
import { PriceBlock } from './PriceBlock'
import { sharesOf } from './template'

const now = dayjs('2026-06-16T11:00')
const start = dayjs('2023-03-20')

test.each([
  ['m', '2026-05-12', true, '2026-05'],
  ['d', '2026-05-12', true, '2026-05-12'],
  ['d', '2026-06', true, '2026-06-16'],
  ['d', '2026-06', false, '2026-06-01'],
  ['d', '2026-02', true, '2026-02-01'],
] as const)('at level %s, %s (has days: %s) shows %s', (level, value, hasDays, shown) => {
  expect(shownDate(level, value, hasDays, now)).toBe(shown)
})

test.each([
  ['m', '2026-05', -1, '2025-12'],
  ['m', '2025-12', 1, '2026-06'],
  ['m', '2024-02', 1, '2025-12'],
  ['m', '2026-05', 1, undefined],
  ['m', '2023-12', -1, undefined],
  ['d', '2026-01-31', 1, '2026-02'],
  ['d', '2026-01-31', -1, '2025-12'],
  ['d', '2026-06-16', 1, undefined],
  ['d', '2023-03-31', -1, undefined],
] as const)('at level %s, a step from %s by %s leads to %s', (level, value, by, next) => {
  expect(stepFrom(level, value, by, start, now)).toBe(next)
})

test('months can be chosen from the start of production until now', () => {
  const choosable = (year: string) =>
    monthsOf(year, start, now)
      .filter(({ disabled }) => !disabled)
      .map(({ label }) => label)
  expect(choosable('2023-12')).toEqual(['3月', '4月', '5月', '6月', '7月', '8月', '9月', '10月', '11月', '12月'])
  expect(choosable('2026-06')).toHaveLength(6)
})

const span = (type: string, startTime: string, endTime: string) => ({ type, startTime, endTime })

test('each hour of a day shows its period, also past midnight', () => {
  const hours = periodsByHour([
    span('valley', '22:00:00', '06:00:00'),
    span('peak', '08:30:00', '09:15:00'),
    span('flat', '09:00:00', '12:00:00'),
    span('holiday', '12:00:00', '14:00:00'),
    span('deep', '20:00:00', '00:00:00'),
  ])
  const shown = hours.map((period) => period?.charAt(0) ?? '-').join('')
  expect(shown).toBe('vvvvvv--pfff--------dddd')
  expect(dayParts([span('valley', '22:00', '06:00')]).map(({ from, to }) => [from, to])).toEqual([
    [22, 24],
    [0, 6],
  ])
  expect(dayParts([span('valley', '?', '')])).toEqual([])
})

test('the months of a station are those with prices, and the present one', () => {
  expect(monthRange({ startDate: '2026/8', endDate: '2026/12' }, '2026/06')).toEqual({
    first: '2026/06',
    last: '2026/12',
  })
  expect(monthRange({ startDate: '2023/01', endDate: '2025/12' }, '2026/06')).toEqual({
    first: '2023/01',
    last: '2026/06',
  })
  expect(monthRange({ startDate: '2023/01', endDate: null })).toBeUndefined()
  const range = { first: '2024/12', last: '2025/01' }
  expect(neighbour('2024/12', 1, range)).toBe('2025/01')
  expect(neighbour('2025/01', 1, range)).toBeUndefined()
  expect(neighbour('2024/12', -1, range)).toBeUndefined()
})

test('prices are listed by period, each with its hours in the order sent', () => {
  const rows = handlePriceInfos({
    priceList: [
      { type: 'flat', price: 0.5 },
      { type: 'peak', price: 1 },
      { type: 'peak', price: 2 },
      { type: 'deep', price: 0.2 },
    ],
    pricePeriodList: [span('peak', '17:00', '21:00'), span('flat', '00:00', '09:00'), span('peak', '09:00', '17:00')],
  })
  expect(
    rows.map(({ type, price, periodList }) => [type, price, periodList.map(({ startTime }) => startTime)]),
  ).toEqual([
    ['peak', 1, ['17:00', '09:00']],
    ['flat', 0.5, ['00:00']],
  ])
})

test.each([
  [0.7, 0.3, '（分成比例：资方70%、用能方30%）'],
  [0.55, 0.45, '（分成比例：资方55%、用能方45%）'],
  [1, 0, ''],
  [0.7, undefined, ''],
])('shares of %s and %s read "%s"', (investor, powerUser, text) => {
  const allocateInfoList = Object.entries({ investor, powerUser }).map(([allocateType, rate]) => ({
    allocateType,
    rate,
  }))
  expect(sharesOf({ allocateInfoList })).toBe(text)
})

/** What stands on the block, from top to bottom. */
const textsOf = async (block: React.ReactElement) => {
  await render(block)
  return JSON.stringify(screen.toJSON()).match(/(?<="children":\[")[^"]+(?="[\],])/g)
}

test('a block shows one price, or that of each period, and the discount of a PV system', async () => {
  const { DistributedPV, EssStation } = SYSTEM_TYPE_ENUM
  const one = { priceInfoList: [{ periodType: 'flat', price: '0.3910', priceRatio: 0.85 }] }
  const many = {
    priceInfoList: [
      { periodType: 'peak', price: 1.2, priceRatio: 0.85 },
      { periodType: 'flat', price: 0 },
      { periodType: 'deep', price: '0' },
    ],
  }
  expect(await textsOf(<PriceBlock data={one} title="上网电价" />)).toEqual(['0.3910'])
  expect(await textsOf(<PriceBlock data={one} title="电价" systemType={DistributedPV} />)).toEqual([
    '电价',
    '折扣：0.85',
    '0.3910',
  ])
  const cells = ['尖', '--', '峰', '1.2', '平', '--', '谷', '--', '深', '0']
  expect(await textsOf(<PriceBlock data={many} title="电价" systemType={DistributedPV} hiddenDis />)).toEqual([
    '电价',
    ...cells,
  ])
  expect(await textsOf(<PriceBlock data={many} title="电价" systemType={EssStation} desc="分成" />)).toEqual([
    '电价',
    '分成',
    ...cells,
  ])
})
