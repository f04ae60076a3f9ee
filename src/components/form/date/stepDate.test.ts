import dayjs from 'dayjs'
import { stepDate } from './stepDate'

test.each([
  ['2024-03-10', -1, 'date', '2024-03-01', '2024-03-09'],
  ['2024-03-31', -1, 'month', undefined, '2024-02-29'],
  ['2024-03-10', 1, 'year', undefined, '2025-03-10'],
  ['2024-03-10', -1, 'month', '2024-02-20', '2024-02-20'],
  ['2024-03-10', 1, 'month', '2024-03-20', '2024-03-20'],
  ['2024-03-01 18:00', -1, 'date', '2024-03-01 08:00', undefined],
] as const)('from %s %d %s, with the limit %s, leads to %s', (value, steps, mode, limit, end) => {
  const date = stepDate(value, steps, mode, limit && dayjs(limit).toDate())
  expect(date && dayjs(date).format('YYYY-MM-DD')).toBe(end)
})
