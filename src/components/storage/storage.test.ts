import dayjs from 'dayjs'
import { getBarOption } from './barOption'
import { getOption } from './powerCurveOption'
import { statusesIn } from './StatusTitle'

/** What a curve draws and tells, as "HH:mm:ss" figure text. */
function read(points: [time: string, power?: number][]) {
  const option = getOption({
    chartData: points.map(([, power]) => power),
    xAxis: points.map(([time]) => `2026-06-15 ${time}:00`),
  })
  const drawn = option.series.map(({ data }) =>
    data
      .filter(({ value: [, figure] }) => figure !== null)
      .map(({ value: [time, figure] }) => `${dayjs(time).format('HH:mm:ss')} ${figure}`),
  )
  const told = option.series.flatMap(({ data }) =>
    data.flatMap(({ rows }) => rows.map(({ name, value, unit }) => `${name} ${value} ${unit}`)),
  )
  return { unit: option.yAxis.name, drawn, told }
}

test('charge and discharge meet on the zero line; the point between them says nothing', () => {
  expect(read([['10:00', 2000], ['10:05', -3000], ['10:10'], ['10:15', 0]])).toEqual({
    unit: 'W',
    drawn: [
      ['10:02:30 0.00', '10:05:00 -3000.00', '10:15:00 0.00'],
      ['10:00:00 2000.00', '10:02:30 0.00', '10:15:00 0.00'],
      ['10:02:30 0.00', '10:15:00 0.00'],
    ],
    told: ['充电功率 -3.00 kW', '功率 0.00 W', '放电功率 2.00 kW'],
  })
})

test('a power above 10 000 W is drawn in kW, also while charging', () => {
  expect(read([['10:00', -10_000]]).unit).toBe('W')
  expect(read([['10:00', -15_000]])).toMatchObject({ unit: 'kW', drawn: [['10:00:00 -15.00'], [], []] })
  expect(read([])).toMatchObject({ drawn: [[], [], []] })
})

test('the axis of a day that has just begun is an hour long, later as long as the day so far', () => {
  const hours = (...xAxis: string[]) => {
    const { min = 0, max = 0 } = getOption({ chartData: [], xAxis }).xAxis
    return (max - min) / 3_600_000
  }
  expect(hours('2026-06-15 00:00:00')).toBe(1)
  expect(hours('2026-06-15 00:00:00', '2026-06-15 08:00:00')).toBe(8)
})

test.each([
  [57, 'kWh', 60, 12, 57],
  [57_000, 'kWh', 57_000, 11_400, 57_000],
  [570_000, '万kWh', 60, 12, 57],
])('bars of up to %d kWh', (energy, unit, max, interval, value) => {
  const today = dayjs().format('MM-DD')
  const data = [energy, '--'].map((value) => ({ value, time: today, unit: 'kWh' }))
  const option = getBarOption([{ name: '充电量', data, color: {} }])
  expect(option?.yAxis[0]).toMatchObject({ name: unit, min: 0, max, interval })
  expect(option?.xAxis[0]?.data).toEqual(['今日', '今日'])
  expect(option?.series[0]?.data).toEqual([{ value, unit }, { unit }])
})

test('a title tells each kind of trouble once, or that there is none', () => {
  const inTrouble = [{ status: 3003 }, { status: 4001 }, { status: 3003 }]
  expect(statusesIn({ abnormalStatusSummaries: inTrouble, abnormalCount: 2, normalCount: 5 })).toEqual([4001, 3003])
  expect(statusesIn({ abnormalStatusSummaries: [], abnormalCount: 0, normalCount: 3 })).toEqual([5000])
  expect(statusesIn({ abnormalCount: 0, normalCount: 0 })).toEqual([])
  expect(statusesIn()).toEqual([])
})
