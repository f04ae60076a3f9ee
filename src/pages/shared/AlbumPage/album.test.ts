import { convert2DArray } from './convert2DArray'
import { pickPhoto } from './pickPhoto'

/** Ticks "+a" and unticks "-a", with room for three. */
const after = (...steps: string[]) =>
  steps.reduce<readonly string[]>((picked, step) => pickPhoto(picked, step.slice(1), step[0] === '+', 3), []).join('')

test.each([
  ['those behind an unticked one move up', ['+a', '+b', '+c', '-b', '+d'], 'acd'],
  ['no more than there is room for', ['+a', '+b', '+c', '+d'], 'abc'],
  ['a full selection keeps one that is ticked again', ['+a', '+b', '+c', '+a'], 'abc'],
  ['unticking what was not picked changes nothing', ['+a', '-b'], 'a'],
])('%s', (_, steps, picked) => {
  jest.spyOn(console, 'log').mockImplementation()
  expect(after(...steps)).toBe(picked)
})

test.each([
  [[], []],
  [[1, 2, 3, 4], [[1, 2, 3, 4]]],
  [
    [1, 2, 3, 4, 5],
    [[1, 2, 3, 4], [5]],
  ],
])('%j stands in rows of four as %j', (list, rows) => {
  expect(convert2DArray(list, 4)).toEqual(rows)
})
