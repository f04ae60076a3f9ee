import { functionsAfter, type Tap } from './functions'
import { html } from './html'
import { revive } from './revive'

const functions = functionsAfter({})

test('text from outside stays text', () => {
  const name = '"><img src=x onerror=alert(1)>'
  expect(`${html`<b>${name}</b>${[html`<i>${1}</i>`, html`<i>${null}</i>`]}`}`).toBe(
    '<b>&quot;&gt;&lt;img src=x onerror=alert(1)&gt;</b><i>1</i><i></i>',
  )
})

test('an option gets the functions that it names, and no others', () => {
  const color = { $function: 'tappedLabelColor', arguments: ['#824CAA', '#BBC1CA'] }
  const option = revive({ xAxis: [{ data: ['一月', null], axisLabel: { color } }] }, { index: 1 }) as {
    xAxis: [{ data: unknown; axisLabel: { color: (label: string, index: number) => string } }]
  }
  expect(option.xAxis[0].data).toEqual(['一月', null])
  expect([0, 1].map((index) => option.xAxis[0].axisLabel.color('', index))).toEqual(['#BBC1CA', '#824CAA'])
  expect(() => revive({ color: { $function: 'constructor', arguments: [] } }, {})).toThrow('constructor')
})

const textOf = (markup: unknown) =>
  `${markup}`
    .replace(/<[^>]+>/g, ' ')
    .split(/\s+/)
    .filter(Boolean)
    .join(' ')

const point = { axisValue: '2026-06-15 08:30', seriesName: '发电量', data: { value: 2.5, unit: '万kWh' } }

test.each([
  ['each series has a row', {}, [point, { data: { value: 0 } }], '发电量: 2.5 万kWh --: 0'],
  [
    'a label or a time is its heading',
    { heading: '{label}:' },
    [{ ...point, axisValue: '3.05' }],
    '3.05: 发电量: 2.5 万kWh',
  ],
  ['', { heading: 'M月DD日 HH:mm', decimals: 2, colon: '：' }, [point], '6月15日 08:30 发电量： 2.50 万kWh'],
  [
    'a gap is told with a notice',
    { notice: true },
    [{ data: { value: '--' } }],
    '数据核验中，完成后数据将自动更新 --: --',
  ],
  ['a 0 can stand for a gap', { hidesZero: true }, [{ data: { value: 0, unit: '元' } }], '--: -- 元'],
  [
    'points bring rows of their own, or none',
    { heading: 'HH:mm' },
    [{ ...point, data: { aside: '峰', rows: [{ name: '功率', value: -3 }] } }, { data: { value: 1, rows: [] } }],
    '08:30 峰 功率: -3',
  ],
  ['', {}, [{ data: { value: 0, rows: [] } }], ''],
  ['nothing lies under the finger', {}, [], 'Loading'],
] as const)('the tooltip: %s', (_what, settings, points, text) => {
  expect(textOf(functions.rowsTooltip(settings)([...points] as never))).toBe(text)
})

test('the present day, month or year is marked until another column is tapped', () => {
  jest.useFakeTimers({ now: new Date(2026, 5, 15, 12) })
  const labels = ['2025-06-15 00:00:00', '2026-05-15 00:00:00', '2026-06-14 00:00:00', '2026/06/15']
  const tap: Tap = {}
  const marked = (level: 'day' | 'month' | 'year') =>
    labels.map((label, index) => functionsAfter(tap).tappedLabelColor('x', '-', level)(label, index)).join('')
  expect([marked('day'), marked('month'), marked('year')]).toEqual(['---x', '--xx', '-xxx'])
  tap.index = 0
  expect(marked('day')).toBe('x---')
  jest.useRealTimers()
})

test('labels tell times and shares', () => {
  const moment = '2026-06-05 08:30:00'
  const written = ['MM/DD', 'M月', 'YYYY年', 'HH:mm'].map((pattern) => functions.timeLabel(pattern)(moment, 0))
  expect(written).toEqual(['06/05', '6月', '2026年', '08:30'])
  const noon = new Date(2026, 5, 5, 12).getTime()
  expect([0, 1, 2].map((index) => functions.timeLabel('HH:mm', 2)(noon, index))).toEqual(['12:00', '', '12:00'])
  expect([0, 12.5, 25].map(functions.percentLabel(25))).toEqual(['0%', '', '25%'])
  expect(functions.sliceLabel()({ percent: 33.4 })).toBe('33%')
})
