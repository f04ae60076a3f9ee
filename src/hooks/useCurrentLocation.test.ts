import { renderHook } from '@testing-library/react-native'
import { currentPosition as inBrowser } from '@/platform/location.web'
import { useCurrentLocation } from './useCurrentLocation'

const mockAsk = jest.fn()
const mockPosition = jest.fn()
jest.mock('@/platform/location', () => ({
  requestLocation: () => mockAsk(),
  currentPosition: () => mockPosition(),
}))

const place = { latitude: 31.2, longitude: 121.4, accuracy: 10 }

test('the phone tells where it is, or why it cannot', async () => {
  const { result } = await renderHook(useCurrentLocation)
  mockAsk.mockResolvedValue(true)
  mockPosition.mockResolvedValueOnce(place)
  await expect(result.current()).resolves.toBe(place)

  mockPosition.mockRejectedValueOnce({ code: 2, message: 'no satellites' })
  await expect(result.current()).rejects.toMatchObject({ code: 2, message: 'no satellites' })
  mockPosition.mockRejectedValueOnce(undefined)
  await expect(result.current()).rejects.toMatchObject({ code: 'UNKNOWN', message: 'Unknown error' })

  mockAsk.mockResolvedValue(false)
  await expect(result.current()).rejects.toMatchObject({ code: 'UNAUTHORIZED', message: 'Authorization denied' })
})

test('a question of the browser that nobody answers ends all the same', async () => {
  jest.useFakeTimers()
  Object.assign(globalThis, { navigator: { geolocation: { getCurrentPosition: jest.fn() } } })
  const asked = inBrowser(5000)
  jest.advanceTimersByTime(15_000)
  await expect(asked).rejects.toMatchObject({ code: 3 })
  jest.useRealTimers()
})
