import { act, renderHook } from '@testing-library/react-native'
import { useSend } from './useSend'

const mockScreen = { inFront: true, comeBack: () => {} }
jest.mock('@react-navigation/native', () => ({
  useNavigation: () => ({
    isFocused: () => mockScreen.inFront,
    addListener: (_event: string, listener: () => void) => {
      mockScreen.comeBack = listener
      return () => {}
    },
  }),
}))
const mockToast = jest.fn()
jest.mock('@/components/dialog/useToast', () => ({ SHORT: 1500, LONG: 3000, useToast: () => mockToast }))

const turns: { done(): void; refuse(reason: string): void }[] = []
const send = jest.fn(() => new Promise<void>((done, refuse) => turns.push({ done, refuse })))

test('one press sends once, a failure is told, and the button rests until the user is back on the screen', async () => {
  const { result } = await renderHook(() => useSend(send))
  const press = () => act(async () => void result.current[1]())
  const sending = () => result.current[0]

  await press()
  await press()
  expect([send.mock.calls.length, sending()]).toEqual([1, true])
  await act(async () => turns[0]?.refuse('系统繁忙'))
  expect([mockToast.mock.calls, sending()]).toEqual([[['系统繁忙', 1500]], false])

  await press()
  await act(async () => turns[1]?.refuse('canceled'))
  expect(mockToast).toHaveBeenLastCalledWith('您已退出登录，刚才的操作可能未完成，请登录后核对', 3000, undefined)

  await press()
  mockScreen.inFront = false
  await act(async () => turns[2]?.done())
  await press()
  expect([send.mock.calls.length, sending()]).toEqual([3, true])
  mockScreen.inFront = true
  await act(async () => mockScreen.comeBack())
  await press()
  expect(send).toHaveBeenCalledTimes(4)
})
