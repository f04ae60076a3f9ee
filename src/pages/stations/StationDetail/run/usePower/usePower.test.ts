import { electricityQuery } from './electricityQuery'
import { getPowerCurveOption } from './getPowerCurveOption'
import { sharesOf } from './sharesOf'
import { pricedHours, sharesOfDay } from './tariffPeriods'

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-03-15T14:00:00') })
})
afterEach(() => {
  jest.useRealTimers()
})

const metric = (value?: number | null) => ({ tag: '', value })

test.each([
  ['the rest of 100 % is the own sun', metric(12000), metric(600), { grid: '5.00', sun: '95.00' }],
  ['no share of a missing figure', metric(12000), metric(null), {}],
  ['no share of nothing', metric(0), metric(0), {}],
])('%s', (_rule, totalEp, ep, shares) => {
  expect(sharesOf({ totalEp, ep })).toEqual(shares)
})

test.each([
  ['date', 'day', '2026-03-08', '2026-03-14'],
  ['month', 'month', '2025-10', '2026-03'],
  ['year', 'year', '2021', '2026'],
] as const)('%s asks for what a chart shows', (dateType, timeType, startTime, endTime) => {
  expect(electricityQuery('1', dateType)).toEqual({ stationId: '1', timeType, startTime, endTime })
})

const pricePeriodList = [
  { startTime: '2026-03-15 00:00:00', endTime: '2026-03-15 08:00:00', periodType: '谷' },
  { startTime: '08:00', endTime: '12:00', periodType: '峰' },
  { startTime: '12:00', endTime: '00:00', periodType: '平' },
]

test('the periods of a day fill it', () => {
  expect(sharesOfDay(pricedHours(pricePeriodList)).map((share) => share.toFixed(1))).toEqual(['33.3', '16.7', '50.0'])
})

test('a day has 289 powers: known ones last until the next, there are none after now, nor of an unknown curve', () => {
  const curves = [
    { dateTime: '2026-03-15 00:03:00', value: 999_999 },
    { dateTime: '2026-03-15 00:05:01', value: 500_000 },
  ]
  const { series, xAxis, yAxis } = getPowerCurveOption({ epPowerCurveInfo: { tag: 'ep', curves }, pricePeriodList })
  const [grid, generation] = series
  const labels = xAxis[0]?.data ?? []
  const at = (time: string) => grid?.data[labels.indexOf(time)]
  expect([labels.length, labels[1], labels.at(-1), yAxis[0]?.name]).toEqual([289, '00:05', '24:00', 'kW'])
  expect(['00:00', '00:05', '00:10', '14:00', '14:05'].map((time) => Number(at(time)?.value))).toEqual([
    0, 1000, 500, 500, 0,
  ])
  expect(['08:00', '08:05', '24:00'].map((time) => at(time)?.aside)).toEqual(['谷', '峰', '平'])
  expect(generation?.data[100]?.value).toBe('--')
})
