import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Toast } from './Toast'
import { useUnderLoading } from './useLoadingSign'

let underLoading: ReturnType<typeof useUnderLoading>
let ofAnother: typeof underLoading

function Screen() {
  underLoading = useUnderLoading()
  ofAnother = useUnderLoading()
  return <Toast />
}

const isShown = () => screen.queryByRole('status') !== null
/** Long enough for a sign to fade. */
const rest = () => act(() => jest.advanceTimersByTime(500))

async function begin(show = underLoading) {
  const { promise, resolve, reject } = Promise.withResolvers<void>()
  await act(() => {
    show(promise).catch(() => {})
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

test('a sign that was tapped away takes no other with it when its work is done', async () => {
  const first = await begin()
  await fireEvent.press(screen.getByTestId('toast-layer'))
  await rest()
  const second = await begin(ofAnother)
  await first.succeed()
  expect(isShown()).toBe(true)
  await second.succeed()
  expect(isShown()).toBe(false)
})
