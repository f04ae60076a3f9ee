import { withExpectedTime } from './expectedTimes'

test.each([
  [1, '2024-03-10', ['2024-01-10', '2024-03-10', '2024-03-10', '2024-04-10']],
  [1, '2024-03-15', ['2024-01-10', '2024-03-15', '', '']],
  [0, '2024-02-15', ['2024-02-15', '', '', '']],
  [3, '2025-01-01', ['2024-01-10', '2024-02-10', '2024-03-10', '2025-01-01']],
])('period %d ends on %s: the later ones stay unless it overtakes the next', (index, date, expected) => {
  const times = ['2024-01-10', '2024-02-10', '2024-03-10', '2024-04-10'].map((expectTime, id) => ({ id, expectTime }))
  expect(withExpectedTime(times, index, date).map(({ expectTime }) => expectTime)).toEqual(expected)
})

test('a next period without a date clears nothing', () => {
  const times = [{ id: 1 }, { id: 2 }, { id: 3, expectTime: '2024-03-10' }]
  expect(withExpectedTime(times, 0, '2024-05-01')[2]?.expectTime).toBe('2024-03-10')
})
