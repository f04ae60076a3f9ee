import { act, render } from '@testing-library/react-native'
import { type ReactNode, useEffect, useEffectEvent } from 'react'
import { folderPicker } from '@/platform/place'
import { createGround, GroundContext, usePlaceInTurn } from './place'

const FADE_MS = 400

/** What stands over the app and over each window, as iOS has it: it fades in and out, and nothing else may move then. */
let above: Map<string, string>
let moving: Set<string>
let problems: string[]

interface Props {
  name: string
  below?: string
  visible: boolean
  inFront?: boolean
  children?: ReactNode
}

function Window({ name, below = 'app', visible: wanted, inFront, children }: Props) {
  const { visible, ground, onShow, onDismiss, animationType } = usePlaceInTurn(wanted, inFront)
  // Only a change of `visible` moves a window.
  const move = useEffectEvent((end: () => void) => {
    moving.add(name)
    const settle = () => {
      moving.delete(name)
      end()
    }
    setTimeout(settle, animationType === 'fade' ? FADE_MS : 0)
  })
  const show = useEffectEvent(() => {
    if (above.has(below) || moving.has(below)) return void problems.push(`${name} never appears`)
    above.set(below, name)
    move(onShow)
  })
  const hide = useEffectEvent(() => {
    if (above.get(below) !== name) return
    if (above.has(name) || moving.has(name)) problems.push(`${name} stays as an invisible layer`)
    move(() => {
      above.delete(below)
      onDismiss()
    })
  })
  useEffect(() => {
    if (visible) show()
    else hide()
  }, [visible])
  return <GroundContext value={ground}>{children}</GroundContext>
}

/** A window, another beside it and a third over the first. */
const Screen = ({ open }: { open: string }) => (
  <>
    <Window name="first" visible={open.includes('first')}>
      <Window name="upper" below="first" visible={open.includes('upper')} />
    </Window>
    <Window name="second" visible={open.includes('second')} />
  </>
)

/** Frame by frame: what React draws for one timer may start the next. */
async function pass(milliseconds: number) {
  for (let passed = 0; passed < milliseconds; passed += 50) await act(() => jest.advanceTimersByTime(50))
}

beforeEach(() => {
  jest.useFakeTimers()
  above = new Map()
  moving = new Set()
  problems = []
})
afterEach(() => jest.useRealTimers())

async function openApp() {
  const ground = createGround()
  const draw = (open: string) => (
    <GroundContext value={ground}>
      <Screen open={open} />
    </GroundContext>
  )
  const view = await render(draw(''))
  return (open: string) => view.rerender(draw(open))
}

const BRIEF = 100
const LONG = 2 * FADE_MS

test.each([
  ['one opens as another closes', LONG, ['first', 'second'], ['second']],
  ['one closes while it fades in', BRIEF, ['first', ''], []],
  ['one opens again while it fades out', BRIEF, ['first', '', 'first'], ['first']],
  ['two that lie over each other open together', LONG, ['first upper'], ['first', 'upper']],
  ['two that lie over each other close together', LONG, ['first upper', ''], []],
  ['the lower one closes, whatever its content wants', LONG, ['first upper', 'upper'], []],
  ['two want to open together', LONG, ['first second', 'second'], ['second']],
])('an iPhone shows each window in its turn: %s', async (_, pause, steps, shown) => {
  const open = await openApp()
  for (const step of steps) {
    await open(step)
    await pass(pause)
  }
  await pass(3 * FADE_MS)
  expect([problems, [...above.values()]]).toEqual([[], shown])
})

test('a window comes once a picker of the phone has made room', async () => {
  above.set('app', 'picker')
  const open = await openApp()
  await open('first')
  await pass(LONG)
  expect(problems).toEqual(['first never appears'])
  above.delete('app')
  await pass(10_000)
  expect([...above.values()]).toEqual(['first'])
})

test('a window that makes way for another screen waits for the picker above it', async () => {
  const ground = createGround()
  const draw = (inFront: boolean) => (
    <GroundContext value={ground}>
      <Window name="first" visible inFront={inFront} />
    </GroundContext>
  )
  const view = await render(draw(true))
  await pass(LONG)
  above.set('first', 'picker')
  await act(() => folderPicker.take(true))
  await view.rerender(draw(false))
  await pass(LONG)
  expect([...above.values()]).toEqual(['first', 'picker'])
  above.delete('first')
  await act(() => folderPicker.take(false))
  await pass(LONG)
  expect([problems, [...above.values()]]).toEqual([[], []])
})
