import { chartOption, toChartData } from './chartOption'
import { getXAxis } from './getXAxis'

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-06-15T01:07:30') })
})

const day = (date: string) => ({ beginDateTime: `${date} 00:00:00`, endDateTime: `${date} 23:59:59` })

test.each([
  ['a day that is over', day('2024-05-01'), 5, 288, '2024-05-01 23:55'],
  ['this day up to now', day('2026-06-15'), 5, 14, '2026-06-15 01:05'],
  ['half hours unless told otherwise', day('2024-05-01'), undefined, 48, '2024-05-01 23:30'],
  ['half hours when the interval leads nowhere', day('2024-05-01'), -5, 48, '2024-05-01 23:30'],
  ['nothing when the end comes first', { ...day('2024-05-01'), endDateTime: '2024-04-30 12:00:00' }, 5, 0, undefined],
  ['nothing of an unknown time', { ...day('2024-05-01'), endDateTime: '' }, 5, 0, undefined],
])('the axis holds %s', (_, section, interval, count, last) => {
  const axis = getXAxis(section, interval)
  expect([axis.length, axis.at(-1)]).toEqual([count, last])
})

test('the end of a section belongs to the next one, and a missing sample counts 0', () => {
  const { xAxis, series } = toChartData({
    sectionDate: { beginDateTime: '2024-05-01 00:00:00', endDateTime: '2024-05-01 01:00:00' },
    minuteIntervalsNumber: 30,
    curveTagInfos: [{ unitCode: 'A', values: [{ value: 3.5 }, {}] }],
  })
  expect(xAxis).toEqual(['2024-05-01 00:00', '2024-05-01 00:30'])
  expect(series).toEqual([
    {
      unit: 'A',
      data: [
        { value: 3.5, unit: 'A' },
        { value: 0, unit: 'A' },
      ],
    },
  ])
  expect(chartOption({ xAxis, series }).yAxis.map(({ name }) => name)).toEqual(['A'])
})
