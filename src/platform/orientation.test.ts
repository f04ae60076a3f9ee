import { lockLandscape, lockPortrait } from './orientation'

const mockAsked: string[] = []
jest.mock('expo-screen-orientation', () => ({
  OrientationLock: { PORTRAIT_UP: 'portrait', LANDSCAPE_RIGHT: 'landscape' },
  lockAsync: async (orientation: string) => mockAsked.push(orientation),
}))
jest.mock('./system', () => ({ system: () => 'ios' }))

test('an iPhone is asked again once the screens stand, for what was wanted last', () => {
  jest.useFakeTimers()
  lockLandscape()
  jest.advanceTimersByTime(500)
  lockPortrait()
  expect(mockAsked.splice(0)).toEqual(['landscape', 'portrait'])
  jest.runAllTimers()
  expect(mockAsked).toEqual(['portrait'])
})
