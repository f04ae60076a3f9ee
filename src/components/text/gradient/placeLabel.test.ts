import { placeLabel } from './placeLabel'

test.each([
  ['beside the start', 0, { left: 0, alignItems: 'flex-start' }],
  ['beside its point near the start', 10, { left: 30, alignItems: 'flex-start' }],
  ['over its point', 50, { left: 120, alignItems: 'center' }],
  ['before its point near the end', 95, { left: 225, alignItems: 'flex-end' }],
  ['before a point beyond the end', 120, { left: 300, alignItems: 'flex-end' }],
])('a label stands %s', (_, percentage, expected) => {
  expect(placeLabel(percentage, 60, 300)).toEqual(expected)
})

test('a label wider than its track has a place, too', () => {
  expect(placeLabel(50, 400, 300)).toEqual({ left: -50, alignItems: 'center' })
})
