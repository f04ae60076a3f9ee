import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Toast } from './Toast'
import { useUnderLoading } from './useLoadingSign'

let underLoading: ReturnType<typeof useUnderLoading>

function Screen() {
  underLoading = useUnderLoading()
  return <Toast />
}

const isShown = () => screen.queryByRole('status') !== null
/** Long enough for a sign to fade. */
const rest = () => act(() => jest.advanceTimersByTime(500))

async function begin() {
  const { promise, resolve, reject } = Promise.withResolvers<void>()
  await act(() => {
    underLoading(promise).catch(() => {})
  })
  await rest()
  const settle = (end: () => void) => async () => {
    await act(async () => end())
    await rest()
  }
  return { succeed: settle(resolve), fail: settle(() => reject('canceled')) }
}

beforeEach(async () => {
  jest.useFakeTimers()
  await render(<Screen />)
})

test('the sign stands until the last of several works has settled', async () => {
  const first = await begin()
  const second = await begin()
  await first.fail()
  expect(isShown()).toBe(true)
  await second.succeed()
  expect(isShown()).toBe(false)
})

test('whoever has tapped the sign away sees it again with the next work', async () => {
  const first = await begin()
  await fireEvent.press(screen.getByTestId('toast-layer'))
  await rest()
  expect(isShown()).toBe(false)
  const second = await begin()
  expect(isShown()).toBe(true)
  await first.succeed()
  expect(isShown()).toBe(true)
  await second.succeed()
  expect(isShown()).toBe(false)
})
