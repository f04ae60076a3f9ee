import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { CascadeWheels } from '../CascadeWheels'

const option = (value: string, ...below: string[]) => ({
  value,
  label: value,
  children: below.map((name) => ({ value: name, label: name })),
})
const years = [option('2024', '03', '04', '05'), option('2025', '01', '02', '03'), option('2026')]

test('the lower wheel follows the upper one, and keeps its row where there is the same', async () => {
  jest.useFakeTimers()
  const change = jest.fn()
  await render(<CascadeWheels options={years} defaultValue={['2024', '03']} names={['年', '月']} onChange={change} />)
  const scroll = (name: string, row: number) =>
    fireEvent.scroll(screen.getByLabelText(name), { nativeEvent: { contentOffset: { y: row * 36 } } })
  const rest = () => act(() => jest.runOnlyPendingTimers())

  await scroll('年', 1)
  expect(change).toHaveBeenLastCalledWith(['2025', '03'])
  expect(screen.getByText('05')).toBeTruthy()
  await rest()
  expect(screen.queryByText('05')).toBeNull()
  await scroll('月', 0)
  await rest()
  await scroll('年', 0)
  await rest()
  expect(change).toHaveBeenLastCalledWith(['2024', '03'])
  await scroll('年', 2)
  await rest()
  expect(change).toHaveBeenLastCalledWith(['2026'])
  expect(screen.queryByLabelText('月')).toBeNull()
  jest.useRealTimers()
})
