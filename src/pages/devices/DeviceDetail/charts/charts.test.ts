import { scaleAxis } from '@/components/chart/scaleAxis'
import { valuesOfDay, valuesSoFar } from './day'
import { generationOption, irradiationOption } from './options'

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-06-01T11:00:00') })
})

test.each([
  [0, 'kW', 1, 0.2],
  [0.35, 'kW', 1, 0.2],
  [7.3, 'kW', 8, 1.6],
  [10, 'kW', 10, 2],
  [56.7, 'kW', 60, 12],
  [101, 'kW', 200, 40],
  [2345.6, 'kW', 3000, 600],
  [10_000, 'kW', 10_000, 2000],
  [10_001, '万kW', 5, 1],
  [123_456, '万kW', 15, 3],
])('an axis for %s kW is counted in %s up to %s by %s', (highest, unit, max, interval) => {
  expect(scaleAxis('kW', [highest, -1e6])).toMatchObject({ unit, max, interval })
})

const slot = (time: string) => {
  const [hours = 0, minutes = 0] = time.split(':').map(Number)
  return 12 * hours + minutes / 5
}

test('a point belongs to the next five minutes, gaps repeat the last one, and the future is 0', () => {
  const points = [
    { dateTime: '2026-05-31 23:50:00', value: 9 },
    { dateTime: '2026-06-01 10:05:00', value: 1 },
    { dateTime: '2026-06-01 10:05:01', value: 2 },
    { dateTime: '2026-06-01 10:09:00', value: 3 },
    { dateTime: '2026-06-01 10:15:00', value: null },
  ]
  const values = valuesOfDay(points, '2026-06-01')
  const at = (...times: string[]) => times.map((time) => values[slot(time)])
  expect(values).toHaveLength(289)
  expect(at('00:00', '10:05', '10:10', '10:15', '11:00', '11:05', '24:00')).toEqual([0, 1, 3, 3, 3, 0, 0])
  expect(valuesSoFar(points.slice(0, 4), '2026-06-01')).toHaveLength(slot('10:05') + 1)
  expect(valuesSoFar([], '2026-06-01')).toHaveLength(slot('11:00') + 1)
})

const labels = ({ xAxis: [axis] }: ReturnType<typeof generationOption>) =>
  axis?.data.map((label) => {
    const { value, textStyle } = label as { value: string; textStyle: { color: string } }
    return textStyle.color === '#824CAA' ? `[${value}]` : value
  })

const texts = ({ series }: ReturnType<typeof generationOption>) =>
  series.map(({ data }) => data.map(({ value }) => value))

test('a week is completed with its missing days; today is marked until a tap', () => {
  const days = [
    { dateTime: '2026-06-01 00:00:00', value: 10_000.5 },
    { dateTime: '2026-05-29 00:00:00', value: null },
  ]
  const option = generationOption(days)
  expect(labels(option)).toEqual(['05/26', '05/27', '05/28', '05/29', '05/30', '05/31', '[06/01]'])
  expect(texts(option)).toEqual([['--', '--', '--', '0.00', '--', '--', '1.00']])
  expect(option.yAxis[0]).toMatchObject({ name: '万kWh' })
  expect(labels(generationOption(days, 2))?.[2]).toBe('[05/28]')
})

test('two lists stand under the same days, whatever days each of them has', () => {
  const level = [{ dateTime: '2026-05-20 00:00:00', value: 1 }]
  const tilted = [{ dateTime: '2026-05-31 00:00:00', value: 2 }]
  const option = irradiationOption(level, tilted)
  expect(labels(option)).toEqual(['05/20', '05/26', '05/27', '05/28', '05/29', '05/30', '[05/31]', '06/01'])
  expect(texts(option).map((row) => [row[0], row[6]])).toEqual([
    ['1.00', '--'],
    ['--', '2.00'],
  ])
})
