import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from '@/components/text/Text'
import { CustomTooltip } from '../CustomTooltip'
import { place, sideOf } from './place'

const anchor = { x: 150, y: 300, width: 60, height: 30 }
const bubble = { width: 100, height: 40 }

test.each([
  ['below the middle of its anchor', 'bottom', anchor, { left: 130, top: 331, pointer: 50 }],
  ['above it', 'top', anchor, { left: 130, top: 259, pointer: 50 }],
  ['inside the left edge', 'bottom', { ...anchor, x: 0 }, { left: 8, top: 331, pointer: 22 }],
  ['inside the right edge', 'bottom', { ...anchor, x: 315 }, { left: 267, top: 331, pointer: 78 }],
] as const)('a bubble stands %s', (_, side, at, expected) => {
  expect(place(side, at, bubble, 375)).toEqual(expected)
})

test('an anchor near to the lower edge has its bubble above', () => {
  expect([612, 613].map((y) => sideOf({ ...anchor, y }, 812))).toEqual(['bottom', 'top'])
})

test('a tooltip hides after its time, counted from its first opening, or on a press beside it', async () => {
  jest.useFakeTimers()
  await render(<CustomTooltip renderNode={<Text>关口1</Text>} title="考核标准 0.9" />)
  const open = () => fireEvent.press(screen.getByText('关口1'))
  const shown = () => screen.queryByText('考核标准 0.9') !== null
  const wait = (time: number) => act(() => jest.advanceTimersByTime(time))
  await open()
  await wait(1000)
  expect(shown()).toBe(true)
  await fireEvent.press(screen.getByTestId('modal-backdrop'))
  expect(shown()).toBe(false)
  await wait(1000)
  await open()
  expect(shown()).toBe(true)
  await wait(1000)
  expect(shown()).toBe(false)
})
