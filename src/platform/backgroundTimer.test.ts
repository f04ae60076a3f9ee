import { backgroundTimer } from './backgroundTimer'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('the count is right after the phone has slept', () => {
  const tick = jest.fn()
  backgroundTimer.start(tick, 1000)
  jest.advanceTimersByTime(3000)
  expect(tick).toHaveBeenCalledTimes(3)
  jest.setSystemTime(Date.now() + 20_000)
  jest.advanceTimersByTime(1000)
  expect(tick).toHaveBeenCalledTimes(24)
})

test('it stops at once, also from its own tick, and a new one ends the old one', () => {
  let left = 5
  backgroundTimer.start(() => {
    left -= 1
    if (left === 0) backgroundTimer.stop()
  }, 1000)
  jest.setSystemTime(Date.now() + 60_000)
  jest.advanceTimersByTime(5000)
  expect(left).toBe(0)

  const old = jest.fn()
  backgroundTimer.start(old, 1000)
  backgroundTimer.start(() => {}, 1000)
  jest.advanceTimersByTime(5000)
  expect(old).not.toHaveBeenCalled()
  backgroundTimer.stop()
})
