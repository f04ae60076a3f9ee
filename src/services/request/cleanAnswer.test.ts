import { cleanAnswer } from './cleanAnswer'

test('an answer keeps its figures in place: no holes among records, no text that turns what follows it round', () => {
  const rows = [null, { name: '阳光\u202e一号\u2069', hours: [1, null, 3] }]
  expect(cleanAnswer({ data: { rows } })).toEqual({ data: { rows: [{ name: '阳光一号', hours: [1, null, 3] }] } })
})

test('a `data` that holds nothing counts as left out, an empty field of a record keeps its meaning', () => {
  expect(cleanAnswer({ code: '0', data: null })).toStrictEqual({ code: '0' })
  expect(cleanAnswer({ data: { cost: null } })).toStrictEqual({ data: { cost: null } })
})
