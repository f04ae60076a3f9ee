import { act, render } from '@testing-library/react-native'
import { type ReactNode, useEffect } from 'react'
import { GroundContext, usePlaceInTurn } from './place'

const FADE_MS = 400

/** What stands over the app and over each window, as iOS has it: it fades in between, and nothing else may move then. */
let above: Map<string, string>
let problems: string[]

interface Props {
  name: string
  below?: string
  visible: boolean
  children?: ReactNode
}

function Window({ name, below = 'app', visible: wanted, children }: Props) {
  const { visible, ground, onDismiss, animationType } = usePlaceInTurn(wanted)
  useEffect(() => {
    if (!visible) return
    if (above.has(below)) problems.push(`${name} never appears`)
    above.set(below, name)
    return () => {
      if (above.has(name)) problems.push(`${name} stays as an invisible layer`)
      const end = () => {
        above.delete(below)
        onDismiss()
      }
      setTimeout(end, animationType === 'fade' ? FADE_MS : 0)
    }
  }, [visible, name, below, onDismiss, animationType])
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

test.each([
  ['one opens as another closes', ['first', 'second'], ['second']],
  ['one opens again while it fades', ['first', '', 'first'], ['first']],
  ['two that lie over each other close together', ['first upper', ''], []],
  ['the lower one closes, whatever its content wants', ['first upper', 'upper'], []],
  ['two want to open together', ['first second', 'second'], ['second']],
])('an iPhone shows each window in its turn: %s', (_, steps, shown) => {
  jest.useFakeTimers()
  above = new Map()
  problems = []
  const view = render(<Screen open="" />)
  for (const open of steps) {
    view.rerender(<Screen open={open} />)
    act(() => jest.advanceTimersByTime(100))
  }
  act(() => jest.advanceTimersByTime(2 * FADE_MS))
  expect([problems, [...above.values()]]).toEqual([[], shown])
  view.unmount()
  act(() => jest.runAllTimers())
  jest.useRealTimers()
})
