import Geolocation from '@react-native-community/geolocation'
import { Platform } from 'react-native'
import { appState } from './appState'
import { currentPosition } from './location'

jest.mock('@react-native-community/geolocation', () => ({
  setRNConfiguration: jest.fn(),
  getCurrentPosition: jest.fn(),
  watchPosition: jest.fn(() => 7),
  clearWatch: jest.fn(),
}))
const { getCurrentPosition, watchPosition, clearWatch } = jest.mocked(Geolocation)

const place = (latitude: number, age = 0, accuracy = 10) =>
  ({ coords: { latitude, longitude: 121, accuracy }, timestamp: Date.now() - age }) as never
const failure = (code: number) => ({ code, message: `${code}` }) as never
const MINUTE = 60_000

beforeEach(() => {
  jest.clearAllMocks()
  jest.useFakeTimers()
})
afterEach(() => jest.useRealTimers())

test.each([
  ['exactly under the open sky', 1, 2, 1],
  ['by the network under a roof', undefined, 2, 2],
  ['not at all when both ways fail', undefined, undefined, undefined],
])('an Android phone is found %s', async (_case, gps, network, found) => {
  getCurrentPosition.mockImplementation((hear, fail, { enableHighAccuracy, timeout = 0 } = {}) => {
    const latitude = enableHighAccuracy ? gps : network
    setTimeout(() => (latitude ? hear(place(latitude)) : fail?.(failure(3))), latitude ? 100 : timeout)
  })
  const position = currentPosition(5000).catch(({ code }) => code)
  await jest.advanceTimersByTimeAsync(found ? 3000 : 5000)
  expect(await position).toEqual(found ? expect.objectContaining({ latitude: found }) : 3)
})

describe('an iPhone', () => {
  const listeners = () => watchPosition.mock.lastCall as unknown as [(position: never) => void, (error: never) => void]
  let settled: jest.Mock
  const locate = () => {
    settled = jest.fn()
    currentPosition(5000).then(
      ({ latitude }) => settled(latitude),
      ({ code }) => settled(code),
    )
  }
  beforeEach(() => {
    jest.replaceProperty(Platform, 'OS', 'ios')
    getCurrentPosition.mockReset()
    locate()
  })
  afterEach(() => {
    expect(clearWatch.mock.calls).toEqual([[7]])
    jest.restoreAllMocks()
  })

  test('tells no place where the user was earlier', async () => {
    const [hear, fail] = listeners()
    hear(place(1, 2 * MINUTE))
    fail(failure(2))
    await jest.advanceTimersByTimeAsync(4000)
    expect(settled).not.toHaveBeenCalled()
    hear(place(2))
    await jest.advanceTimersByTimeAsync(5000)
    expect(settled.mock.calls).toEqual([[2]])
  })

  test('tells the rough place that it may tell, though it is some minutes old', async () => {
    listeners()[0](place(1, 10 * MINUTE, 3000))
    await jest.advanceTimersByTimeAsync(0)
    expect(settled.mock.calls).toEqual([[1]])
  })

  test('gives its user time to answer the first question, and takes a refusal at once', async () => {
    jest.spyOn(appState, 'current').mockReturnValue('inactive')
    await jest.advanceTimersByTimeAsync(30_000)
    expect(settled).not.toHaveBeenCalled()
    listeners()[1](failure(1))
    await jest.advanceTimersByTimeAsync(250)
    expect(settled.mock.calls).toEqual([[1]])
  })
})
