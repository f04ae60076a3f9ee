import { NavigationContext } from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from '@/components/text/Text'
import { Modal } from '../Modal'
import { useToast } from '../useToast'
import { OverScreens, OverScreensHost } from './OverScreens'
import { pressBackKey } from './pressBackKey'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const pressBackdrop = () => fireEvent.press(screen.getByTestId('modal-backdrop'))

test.each([
  ['a backdrop press', 'with `maskClosable`', true, pressBackdrop, 1],
  ['a backdrop press', 'without it', false, pressBackdrop, 0],
  ['the back key', 'without it', false, pressBackKey, 1],
])('%s closes a window %s: %s', async (_, __, maskClosable, press, times) => {
  const close = jest.fn()
  await render(
    <Modal visible maskClosable={maskClosable} onRequestClose={close}>
      <Text>content</Text>
    </Modal>,
  )
  await press()
  expect(close).toHaveBeenCalledTimes(times)
})

test('presses inside a sheet never close it, its cross does', async () => {
  const close = jest.fn()
  await render(
    <Modal.TitleModal visible maskClosable title="选择" onClose={close}>
      <Text>content</Text>
    </Modal.TitleModal>,
  )
  await fireEvent.press(screen.getByText('content'))
  expect(close).not.toHaveBeenCalled()
  await fireEvent.press(screen.getByRole('button', { name: '关闭' }))
  expect(close).toHaveBeenCalledTimes(1)
})

test('a window can be pressed once a double tap on its opener must be over', async () => {
  await render(<Modal visible />)
  const isShielded = () => screen.queryByTestId('tap-shield') !== null
  await act(() => jest.advanceTimersByTime(200))
  expect(isShielded()).toBe(true)
  await act(() => jest.advanceTimersByTime(200))
  expect(isShielded()).toBe(false)
})

test('a tip has a title and a button of its own unless told otherwise', async () => {
  const cancel = jest.fn()
  const { rerender } = await render(<Modal.TipModal visible desc="说明" onCancel={cancel} />)
  expect(screen.getByRole('heading', { name: '名词解释' })).toBeTruthy()
  await fireEvent.press(screen.getByText('我知道了'))
  expect(cancel).toHaveBeenCalledTimes(1)
  await rerender(<Modal.TipModal visible title="" desc={<Text>element</Text>} buttonTitle="好" onCancel={cancel} />)
  expect(screen.queryByRole('heading')).toBeNull()
  expect(screen.getByText('element')).toBeTruthy()
  expect(screen.getByText('好')).toBeTruthy()
})

let toast: ReturnType<typeof useToast>

function Content() {
  toast = useToast()
  return null
}

test('a toast raised while a window is open shows inside it', async () => {
  await render(
    <Modal visible>
      <Content />
    </Modal>,
  )
  await act(() => toast('保存失败', 1500))
  expect(screen.getByText('保存失败')).toBeTruthy()
})

test('a window waits while a notification has opened another screen above its own', async () => {
  let focused = true
  const listeners = new Set<() => void>()
  const navigation = {
    isFocused: () => focused,
    addListener: (_: string, hear: () => void) => {
      listeners.add(hear)
      return () => listeners.delete(hear)
    },
  }
  const turn = (inFront: boolean) =>
    act(() => {
      focused = inFront
      for (const hear of listeners) hear()
    })
  await render(
    <NavigationContext value={navigation as never}>
      <Modal visible>
        <Text>content</Text>
      </Modal>
    </NavigationContext>,
  )
  await turn(false)
  expect(screen.queryByText('content')).toBeNull()
  await turn(true)
  expect(screen.getByText('content')).toBeTruthy()
})

test('a window over all screens stays when another one comes and goes', async () => {
  const windows = (...names: string[]) => (
    <OverScreensHost>
      {names.map((name) => (
        <OverScreens key={name}>
          <Text>{name}</Text>
        </OverScreens>
      ))}
    </OverScreensHost>
  )
  const { rerender } = await render(windows('first'))
  await rerender(windows('first', 'second'))
  expect(screen.getByText('first')).toBeTruthy()
  await rerender(windows('first'))
  expect(screen.getByText('first')).toBeTruthy()
  expect(screen.queryByText('second')).toBeNull()
})
