import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { DateSlider } from './DateSlider'

test('the default is chosen once the switch has its width, and again with another default', () => {
  jest.useFakeTimers()
  const change = jest.fn()
  const { rerender } = render(<DateSlider defaultDateType="year" onChange={change} />)
  const layOut = (width: number) =>
    fireEvent(screen.getByText('日'), 'layout', { nativeEvent: { layout: { width, height: 25, x: 0, y: 0 } } })
  const settle = () => act(() => jest.advanceTimersByTime(100))
  const chosen = () => screen.getByRole('radio', { checked: true })
  layOut(300)
  settle()
  expect(chosen()).toHaveTextContent('年')

  fireEvent.press(screen.getByText('月'))
  fireEvent.press(screen.getByText('月'))
  expect(chosen()).toHaveTextContent('月')
  rerender(<DateSlider defaultDateType="date" onChange={change} />)
  settle()
  expect(chosen()).toHaveTextContent('日')
  expect(change.mock.calls).toEqual([['month'], ['month']])
})
