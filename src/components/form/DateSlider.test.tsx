import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { DateSlider } from './DateSlider'

test('the default is chosen once the switch has its width, and again with another default', async () => {
  jest.useFakeTimers()
  const change = jest.fn()
  const { rerender } = await render(<DateSlider defaultDateType="year" onChange={change} />)
  const settle = () => act(() => jest.advanceTimersByTime(100))
  const chosen = () => screen.getByRole('radio', { checked: true })
  await fireEvent.layout(screen.root ?? screen.container, { width: 300, height: 25 })
  await settle()
  expect(chosen()).toHaveTextContent('年')

  await fireEvent.press(screen.getByText('月'))
  await fireEvent.press(screen.getByText('月'))
  expect(chosen()).toHaveTextContent('月')
  await rerender(<DateSlider defaultDateType="date" onChange={change} />)
  await settle()
  expect(chosen()).toHaveTextContent('日')
  expect(change.mock.calls).toEqual([['month'], ['month']])
})
