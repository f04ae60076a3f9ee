import { act, fireEvent, render, screen, within } from '@testing-library/react-native'
import { View } from 'react-native'
import { Toast } from '../Toast'
import { useLoading } from '../useLoading'
import { LONG, SHORT, useToast } from '../useToast'
import { toastEntry } from './queue'

const FADE = 150
const STEP = 25

let toast: ReturnType<typeof useToast>
let open: (message?: string) => void
let close: () => void

function Screen({ hosts = ['root'] }: { hosts?: string[] }) {
  toast = useToast()
  ;[open, close] = useLoading()
  return hosts.map((name) => (
    <View key={name} testID={name}>
      <Toast />
    </View>
  ))
}

/** In small steps, so that what a timer starts goes on within the same span. */
async function pass(ms: number) {
  for (let passed = 0; passed < ms; passed += STEP) await act(() => jest.advanceTimersByTime(STEP))
}

const text = (message: string) => screen.queryByText(message)
const boxes = () => screen.queryAllByRole('alert')
const loadings = () => screen.queryAllByRole('status')

beforeEach(() => {
  jest.useFakeTimers()
})

test.each([
  ['for its duration', ['你好', LONG], LONG],
  ['for a short while when the duration is 0', ['你好', 0], SHORT],
  ['without a text', [LONG, 'success'], LONG],
] as const)('a toast stays %s', async (_, args, duration) => {
  await render(<Screen />)
  await act(() => toast(...(args as [string, number])))
  await pass(duration - STEP)
  expect(boxes()).toHaveLength(1)
  await pass(FADE + 3 * STEP)
  expect(boxes()).toHaveLength(0)
})

test.each([
  ['a message without a duration', ['你好']],
  ['an error in place of a text', [new Error('你好'), SHORT]],
  ['the end of a cancelled request', ['canceled', SHORT, 'warning']],
])('%s is not shown', async (_, args) => {
  await render(<Screen />)
  await act(() => toast(...(args as [string, number])))
  expect(boxes()).toHaveLength(0)
})

test('a text that is too long for the box under an icon comes without one', () => {
  const hintOf = (message: string) => toastEntry([message, SHORT, 'warning'])?.hintType
  expect(['图片大小不能超过20MB', '第1张图片未能上传：网络不给力，请稍后重试…'].map(hintOf)).toEqual([
    'warning',
    undefined,
  ])
})

test('toasts wait for each other to fade out, and a tap ends one early', async () => {
  await render(<Screen />)
  await act(() => {
    toast('first', LONG)
    toast('second', SHORT, 'warning')
  })
  await pass(FADE)
  expect(text('second')).toBeNull()
  await fireEvent.press(screen.getByTestId('toast-layer'))
  await pass(FADE + 3 * STEP)
  expect(text('first')).toBeNull()
  expect(text('second')).toBeTruthy()
})

test('what the user is reading is not told again, but later it may be', async () => {
  await render(<Screen />)
  const tell = () => act(() => toast('first', SHORT))
  await tell()
  await tell()
  await pass(SHORT + FADE + 4 * STEP)
  expect(text('first')).toBeNull()
  await tell()
  expect(text('first')).toBeTruthy()
})

describe('a loading sign', () => {
  test('stays until it is closed, one for each close', async () => {
    await render(<Screen />)
    await act(() => {
      open('one')
      open('two')
    })
    await pass(LONG * 2)
    expect(text('one')).toBeTruthy()
    await act(() => close())
    await pass(FADE + 3 * STEP)
    expect(text('two')).toBeTruthy()
    await act(() => close())
    await pass(FADE + 3 * STEP)
    expect(loadings()).toHaveLength(0)
  })

  test('goes on without a break when another follows at once', async () => {
    await render(<Screen />)
    await act(() => open())
    await pass(FADE + STEP)
    const sign = screen.getByRole('status')
    await act(() => {
      close()
      open()
    })
    await pass(FADE + 3 * STEP)
    expect(screen.getByRole('status')).toBe(sign)
    await act(() => close())
    await pass(FADE + 3 * STEP)
    expect(loadings()).toHaveLength(0)
  })

  test('closed before its turn is skipped', async () => {
    await render(<Screen />)
    await act(() => {
      toast('busy', SHORT)
      open()
      toast('next', SHORT)
      close()
    })
    await pass(SHORT + FADE + 4 * STEP)
    expect(loadings()).toHaveLength(0)
    expect(text('next')).toBeTruthy()
  })

  test('opened and closed at once leaves nothing that blocks the next toast', async () => {
    await render(<Screen />)
    await act(() => {
      open()
      close()
      toast('next', SHORT)
    })
    await pass(FADE + 3 * STEP)
    expect(text('next')).toBeTruthy()
  })

  test('is closed where it stands, also after a window has opened', async () => {
    const { rerender } = await render(<Screen />)
    await act(() => open())
    await rerender(<Screen hosts={['root', 'window']} />)
    await act(() => close())
    await pass(FADE + 3 * STEP)
    expect(loadings()).toHaveLength(0)
  })

  test('is not affected by an earlier close', async () => {
    await render(<Screen />)
    await act(() => {
      close()
      open()
    })
    await pass(FADE)
    expect(loadings()).toHaveLength(1)
  })
})

test('the newest host that is still there shows the toast, in whatever order windows close', async () => {
  const { rerender } = await render(<Screen hosts={['root', 'window', 'inner window']} />)
  const hostThatShows = async (message: string) => {
    await act(() => toast(message, SHORT))
    const host = ['root', 'window', 'inner window'].find((name) => {
      const found = screen.queryByTestId(name)
      return found && within(found).queryByText(message)
    })
    await pass(SHORT + FADE + 4 * STEP)
    return host
  }
  expect(await hostThatShows('a')).toBe('inner window')
  await rerender(<Screen hosts={['root', 'inner window']} />)
  expect(await hostThatShows('b')).toBe('inner window')
  await rerender(<Screen hosts={['root']} />)
  expect(await hostThatShows('c')).toBe('root')
  await rerender(<Screen hosts={[]} />)
  expect(await hostThatShows('d')).toBeUndefined()
})

test('a toast raised in the moment its window closes is shown by the host below', async () => {
  const { rerender } = await render(<Screen hosts={['root', 'window']} />)
  await act(async () => {
    toast('保存成功', SHORT)
    await rerender(<Screen hosts={['root']} />)
  })
  expect(text('保存成功')).toBeTruthy()
})
