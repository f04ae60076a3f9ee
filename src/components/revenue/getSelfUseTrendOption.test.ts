import { getSelfUseTrendOption } from './getSelfUseTrendOption'

test('a self-use rate is drawn within its axis and told as it is, or as none', () => {
  const months = [104.2, 85.3, 0, null, -3].map((value, month) => ({ dateTime: `2026-0${month + 1}-01`, value }))
  const [series] = getSelfUseTrendOption(months, '消纳率', 'blue').series
  expect(series?.data.map(({ value }) => value)).toEqual([100, 85.3, 0, 0, 0])
  expect(series?.data.map(({ rows }) => rows[0]?.value)).toEqual([104.2, 85.3, 0, null, 0])
})
