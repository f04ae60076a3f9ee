import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { events } from '@/utils/events'
import { DropdownSelect } from '../DropdownSelect'
import { StationMonthPicker } from '../StationMonthPicker'

const options = [
  { label: '近一个月', value: 1 },
  { label: '近三个月', value: 3 },
]

test('a dropdown reports each choice; one event closes all that are open', async () => {
  const change = jest.fn()
  await render(
    <>
      <DropdownSelect options={options} onChange={change} />
      <DropdownSelect options={options} defaultValue={3} onChange={change} />
    </>,
  )
  await fireEvent.press(screen.getByText('近一个月'))
  await fireEvent.press(screen.getByRole('option', { name: '近三个月' }))
  expect(change.mock.calls).toEqual([[3, options[1], options]])
  expect(screen.queryByRole('option')).toBeNull()

  for (const label of screen.getAllByText('近三个月')) await fireEvent.press(label)
  expect(screen.getAllByRole('option')).toHaveLength(4)
  await act(() => events.emit('CloseDropdownSelect'))
  expect(screen.queryByRole('option')).toBeNull()
})

test('the month of a station is last month until another is chosen or given', async () => {
  jest.useFakeTimers({ now: new Date(2024, 2, 31) })
  const change = jest.fn()
  const { rerender } = await render(<StationMonthPicker onChange={change} />)
  await fireEvent.press(screen.getByText('2024/02'))
  expect(screen.queryByText('03月')).toBeNull()
  await fireEvent.scroll(screen.getByLabelText('月'), { nativeEvent: { contentOffset: { y: 0 } } })
  await fireEvent.press(screen.getByText('确定'))
  expect(change).toHaveBeenCalledWith('2024/01', expect.any(Date))
  expect(screen.getByText('2024/01')).toBeTruthy()
  await rerender(<StationMonthPicker value="2023-11-05" onChange={change} />)
  expect(screen.getByText('2023/11')).toBeTruthy()
  jest.useRealTimers()
})
