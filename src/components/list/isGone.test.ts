import { isGone } from './isGone'

test.each([
  [true, { dataList: [{ id: 8 }], total: 1 }],
  [true, { dataList: [] }],
  [false, { dataList: [{ id: '7' }] }],
  // Neither a part of the list nor an answer without one proves anything.
  [false, { dataList: [{ id: 8 }], total: 2 }],
  [false, {}],
  [false, undefined],
])('a record is gone (%s) by the list %j', (expected, page) => {
  expect(isGone(7, page)).toBe(expected)
})
