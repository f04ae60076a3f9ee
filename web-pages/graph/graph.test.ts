import { type Box, firstView } from './firstView'

const screen = { width: 375, height: 600 }
const box = (x: number, y: number, width = 80, height = 48): Box => ({ x, y, width, height })

test.each<[string, Box[], ReturnType<typeof firstView>]>([
  ['a small tree stands in the middle, as large as it is drawn', [box(0, 0)], { whole: 1, zoom: 1, x: 147.5, y: 276 }],
  [
    'a wide tree stays readable around its root',
    [box(960, 0), box(0, 100), box(1920, 100)],
    { whole: 343 / 2000, zoom: 0.65, x: 187.5 - 650, y: 300 - 74 * 0.65 },
  ],
  [
    'no gap beside a tree that begins at its left side, nor above a tall one',
    [box(0, 0), box(920, 952)],
    { whole: 0.343, zoom: 0.65, x: 16, y: 16 },
  ],
])('at first %s', (_what, [top = box(0, 0), ...others], view) => {
  const shown = firstView(top, others, screen)
  for (const key of ['whole', 'zoom', 'x', 'y'] as const) expect(shown[key]).toBeCloseTo(view[key])
})
