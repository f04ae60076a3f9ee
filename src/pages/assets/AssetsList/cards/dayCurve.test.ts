import { dayCurve } from './dayCurve'

/** As wide as the day has steps, and 10 high between the lowest and the highest value. */
const draw = (...values: unknown[]) =>
  dayCurve(
    values.map((value) => ({ value }) as object),
    288,
    11,
  )

test('the power of a day breaks where it is not known, and stands on 0', () => {
  expect(draw(0, '5', null, 10, 'x', 0)).toEqual({
    line: 'M0 10.5L1 5.5M3 0.5M5 10.5',
    area: 'M0 10.5L0 10.5L1 5.5L1 10.5zM3 10.5L3 0.5L3 10.5zM5 10.5L5 10.5L5 10.5z',
  })
  expect(draw(10, -10).area).toBe('M0 5.5L0 0.5L1 10.5L1 5.5z')
  expect(draw(0, 0).line).toBe('M0 10.5L1 10.5')
  expect(dayCurve(undefined, 288, 11)).toEqual({ line: '', area: '' })
})
