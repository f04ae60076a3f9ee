import { getEllipseHeightByX } from './ellipse'

test.each([
  [360, 14],
  [375, 15],
  [390, 16],
  [414, 19],
  [768, 58],
])('in a window %d wide the cap is %d high', (width, height) => {
  expect(getEllipseHeightByX(width / 2)).toBe(height)
})
