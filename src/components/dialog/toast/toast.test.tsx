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
function pass(ms: number) {
  for (let passed = 0; passed < ms; passed += STEP) act(() => jest.advanceTimersByTime(STEP))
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
] as const)('a toast stays %s', (_, args, duration) => {
  render(<Screen />)
  act(() => toast(...(args as [string, number])))
  pass(duration - STEP)
  expect(boxes()).toHaveLength(1)
  pass(FADE + 3 * STEP)
  expect(boxes()).toHaveLength(0)
})

test.each([
  ['a message without a duration', ['你好']],
  ['an error in place of a text', [new Error('你好'), SHORT]],
  ['the end of a cancelled request', ['canceled', SHORT, 'warning']],
])('%s is not shown', (_, args) => {
  render(<Screen />)
  act(() => toast(...(args as [string, number])))
  expect(boxes()).toHaveLength(0)
})

test('a text that is too long for the box under an icon comes without one', () => {
  const hintOf = (message: string) => toastEntry([message, SHORT, 'warning'])?.hintType
  expect(['图片大小不能超过20MB', '第1张图片未能上传：网络不给力，请稍后重试…'].map(hintOf)).toEqual([
    'warning',
    undefined,
  ])
})

test('toasts wait for each other to fade out, and a tap ends one early', () => {
  render(<Screen />)
  act(() => {
    toast('first', LONG)
    toast('second', SHORT, 'warning')
  })
  pass(FADE)
  expect(text('second')).toBeNull()
  fireEvent.press(screen.getByTestId('toast-layer'))
  pass(FADE + 3 * STEP)
  expect(text('first')).toBeNull()
  expect(text('second')).toBeTruthy()
})

test('what the user is reading is not told again, but later it may be', () => {
  render(<Screen />)
  const tell = () => act(() => toast('first', SHORT))
  tell()
  tell()
  pass(SHORT + FADE + 4 * STEP)
  expect(text('first')).toBeNull()
  tell()
  expect(text('first')).toBeTruthy()
})

describe('a loading sign', () => {
  test('stays until it is closed, one for each close', () => {
    render(<Screen />)
    act(() => {
      open('one')
      open('two')
    })
    pass(LONG * 2)
    expect(text('one')).toBeTruthy()
    act(() => close())
    pass(FADE + 3 * STEP)
    expect(text('two')).toBeTruthy()
    act(() => close())
    pass(FADE + 3 * STEP)
    expect(loadings()).toHaveLength(0)
  })

  test('closed before its turn is skipped', () => {
    render(<Screen />)
    act(() => {
      toast('busy', SHORT)
      open()
      toast('next', SHORT)
      close()
    })
    pass(SHORT + FADE + 4 * STEP)
    expect(loadings()).toHaveLength(0)
    expect(text('next')).toBeTruthy()
  })

  test('opened and closed at once leaves nothing that blocks the next toast', () => {
    render(<Screen />)
    act(() => {
      open()
      close()
      toast('next', SHORT)
    })
    pass(FADE + 3 * STEP)
    expect(text('next')).toBeTruthy()
  })

  test('is closed where it stands, also after a window has opened', () => {
    const { rerender } = render(<Screen />)
    act(() => open())
    rerender(<Screen hosts={['root', 'window']} />)
    act(() => close())
    pass(FADE + 3 * STEP)
    expect(loadings()).toHaveLength(0)
  })

  test('is not affected by an earlier close', () => {
    render(<Screen />)
    act(() => {
      close()
      open()
    })
    pass(FADE)
    expect(loadings()).toHaveLength(1)
  })
})

test('the newest host that is still there shows the toast, in whatever order windows close', () => {
  const { rerender } = render(<Screen hosts={['root', 'window', 'inner window']} />)
  const hostThatShows = (message: string) => {
    act(() => toast(message, SHORT))
    const host = ['root', 'window', 'inner window'].find((name) => {
      const found = screen.queryByTestId(name)
      return found && within(found).queryByText(message)
    })
    pass(SHORT + FADE + 4 * STEP)
    return host
  }
  expect(hostThatShows('a')).toBe('inner window')
  rerender(<Screen hosts={['root', 'inner window']} />)
  expect(hostThatShows('b')).toBe('inner window')
  rerender(<Screen hosts={['root']} />)
  expect(hostThatShows('c')).toBe('root')
  rerender(<Screen hosts={[]} />)
  expect(hostThatShows('d')).toBeUndefined()
})

test('a toast raised in the moment its window closes is shown by the host below', () => {
  const { rerender } = render(<Screen hosts={['root', 'window']} />)
  act(() => {
    toast('保存成功', SHORT)
    rerender(<Screen hosts={['root']} />)
  })
  expect(text('保存成功')).toBeTruthy()
})
