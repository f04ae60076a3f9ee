import { getMonthBars } from './getMonthBars'
import { sharesOf } from './sharesOf'
import { energy, profit } from './subjects'

const subjects = { profit, energy }

test.each([
  ['profit', 50_000, '元', 50_000],
  ['profit', 100_000, '元', 100_000],
  ['profit', 123_456, '万元', 15],
  ['energy', 8600, 'kWh', 9000],
  ['energy', 10_000, 'kWh', 10_000],
  ['energy', 12_000, '万kWh', 5],
] as const)('the axis has room for used and fed-in figures together: %s of %s', (subject, total, unit, max) => {
  const { option, ...shown } = getMonthBars([{ date: '2026-03-01', total, self: total, grid: null }], subjects[subject])
  expect([shown.unit, option.yAxis[0]?.max]).toEqual([unit, max])
})

test('the periods of a month share a unit; what is missing or 0 is not known yet', () => {
  const read = (unit: '元' | 'kWh', ...values: (number | null)[]) => {
    const periods = ['peak', 'flat', 'other'].map((period, place) => ({ period, value: values[place] }))
    return sharesOf({ date: '2026-03-01', periods }, unit).map((share) => `${share.label}${share.text}${share.unit}`)
  }
  expect(read('元', 150_000, 1000)).toEqual([
    '尖自用收益：¥--万',
    '峰自用收益：¥15.00万',
    '平自用收益：¥0.10万',
    '谷自用收益：¥--万',
    '深谷自用收益：¥--万',
  ])
  expect(read('kWh', 100_000, 0).slice(1, 3)).toEqual(['峰自用发电：100000.00kWh', '平自用发电：--kWh'])
})
