import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from '@/components/text/Text'
import { CalendarRangePicker } from '../CalendarRangePicker'
import { monthsSince, weeksOf } from './days'

const onConfirm = jest.fn()
beforeEach(() => {
  onConfirm.mockClear()
  jest.useFakeTimers({ now: new Date(2024, 4, 20) })
})
afterEach(() => jest.useRealTimers())

const day = (date: string) => screen.getByLabelText(`2024年${date}`)
const press = async (...names: string[]) => {
  for (const name of names) await fireEvent.press(name.endsWith('日') ? day(name) : screen.getByText(name))
}
const picker = (props: object) => (
  <CalendarRangePicker onConfirm={onConfirm} {...props}>
    <Text>选择</Text>
  </CalendarRangePicker>
)

test('a month has its days in weeks from Monday on, and none follows the present one', () => {
  const weeks = weeksOf('2024-02')
  expect(weeks).toHaveLength(5)
  expect(weeks[0]?.indexOf('2024-02-01')).toBe(3)
  expect(weeks[4]?.filter(Boolean)).toEqual(['2024-02-26', '2024-02-27', '2024-02-28', '2024-02-29'])
  expect(monthsSince('2023-12-31')).toEqual(['2023-12', '2024-01', '2024-02', '2024-03', '2024-04', '2024-05'])
  expect(monthsSince('2030-01-01')).toEqual(['2024-05'])
})

test('two days make a range in either order, and a third begins another', async () => {
  await render(picker({ rangeValue: ['2024-05-10', '2024-05-12'] }))
  await press('选择', '5月9日', '确认')
  expect(onConfirm).not.toHaveBeenCalled()
  await press('4月20日', '确认')
  expect(onConfirm).toHaveBeenLastCalledWith(['2024-04-20', '2024-05-09'])
  await press('选择', '5月3日', '5月3日', '确认')
  expect(onConfirm).toHaveBeenLastCalledWith(['2024-05-03', '2024-05-03'])
})

test('pressed days stay when the sheet closes, until another value comes', async () => {
  const { rerender } = await render(picker({ rangeValue: ['2024-05-10', '2024-05-12'] }))
  await press('选择', '5月9日', '选择')
  await rerender(picker({ rangeValue: ['2024-05-10', '2024-05-12'] }))
  await press('选择')
  expect(screen.getByText('开始：2024-05-09')).toBeTruthy()
  await rerender(picker({ rangeValue: ['2024-05-01', '2024-05-02'] }))
  await press('确认')
  expect(onConfirm).toHaveBeenLastCalledWith(['2024-05-01', '2024-05-02'])
})

test('one day is confirmed as it is given, also before the earliest one; no day beyond the limits is', async () => {
  await render(picker({ singlePicker: true, rangeValue: '2024-05-08', minDate: '2024-05-12', maxDate: '2024-05-15' }))
  await press('选择', '5月7日', '5月16日', '确认')
  expect(onConfirm).toHaveBeenLastCalledWith('2024-05-08')
  await press('选择', '5月9日', '确认')
  expect(onConfirm).toHaveBeenLastCalledWith('2024-05-09')
})
