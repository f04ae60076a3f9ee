import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { CascadeWheels } from '../CascadeWheels'

const option = (value: string, ...below: string[]) => ({
  value,
  label: value,
  children: below.map((name) => ({ value: name, label: name })),
})
const years = [option('2024', '03', '04', '05'), option('2025', '01', '02', '03'), option('2026')]

test('the lower wheel follows the upper one, and keeps its row where there is the same', () => {
  jest.useFakeTimers()
  const change = jest.fn()
  render(<CascadeWheels options={years} defaultValue={['2024', '03']} names={['年', '月']} onChange={change} />)
  const scroll = (name: string, row: number) =>
    fireEvent.scroll(screen.getByLabelText(name), { nativeEvent: { contentOffset: { y: row * 36 } } })
  const rest = () => act(() => jest.runOnlyPendingTimers())

  scroll('年', 1)
  expect(change).toHaveBeenLastCalledWith(['2025', '03'])
  expect(screen.getByText('05')).toBeTruthy()
  rest()
  expect(screen.queryByText('05')).toBeNull()
  scroll('月', 0)
  rest()
  scroll('年', 0)
  rest()
  expect(change).toHaveBeenLastCalledWith(['2024', '03'])
  scroll('年', 2)
  rest()
  expect(change).toHaveBeenLastCalledWith(['2026'])
  expect(screen.queryByLabelText('月')).toBeNull()
  jest.useRealTimers()
})
