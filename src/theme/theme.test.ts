const rates = (width: number, pixelRatio: number) => {
  jest.resetModules()
  jest.doMock('@/platform/screen', () => ({ screen: { width, height: 812, pixelRatio, statusBarHeight: 24 } }))
  return require('@/theme') as typeof import('@/theme')
}

test.each([
  [375, 2, 1, 16, 16],
  [393, 2.75, 1.04, 16.727, 16.727],
  [360, 3, 0.96, 15.333, 15.333],
  [690, 2.5, 1.17, 18.8, 18.8],
])(
  'on a screen %d wide with pixel ratio %d sizes follow the width of a phone',
  (width, ratio, rate, sixteen, space) => {
    const { Dimension, scaleFont, token } = rates(width, ratio)
    expect(Dimension.widthRate).toBe(rate)
    expect(scaleFont(16)).toBeCloseTo(sixteen, 3)
    expect(token.space.large).toBeCloseTo(space, 3)
  },
)
