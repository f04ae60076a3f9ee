import { EXAMPLE_DATA, phasorArrows } from './phasors'

const tips = (data: (typeof EXAMPLE_DATA)[number]) =>
  phasorArrows(data).map(({ points, angle }) => [Number(points.split(' ')[3]?.split(',')[0]), angle])

test('voltages reach further than currents, each by its share of the largest', () => {
  expect(tips(EXAMPLE_DATA[1])).toEqual([
    [115.4, 0],
    [115.4, 120],
    [115.4, 240],
    [96.5, 340],
    [96.5, 100],
    [96.5, 220],
  ])
  expect(tips({ ...EXAMPLE_DATA[0], ub: 25 })[1]?.[0]).toBeCloseTo(70 + 46 * 0.45 + 4)
})

test('without a current only the voltages have arrows', () => {
  expect(phasorArrows({ ...EXAMPLE_DATA[0], ia: 0, ib: 0, ic: 0 })).toHaveLength(3)
})
