import { act, fireEvent, render, screen } from '@testing-library/react-native'
import dayjs from 'dayjs'
import type { showDateDialog } from '@/platform/dateDialog'
import { CustomDatePicker } from '../CustomDatePicker'
import { DatePicker } from '../DatePicker'

jest.mock('@/platform/dateDialog', () => ({ showDateDialog: undefined }))

const platform = jest.requireMock<{ showDateDialog?: typeof showDateDialog }>('@/platform/dateDialog')
const onOK = jest.fn()
const onCancel = jest.fn()
beforeEach(() => {
  jest.clearAllMocks()
  platform.showDateDialog = undefined
})

const picker = (props: object) => <DatePicker visible format="YYYY/MM/DD" {...{ onOK, onCancel }} {...props} />

const scroll = (name: string, row: number) =>
  fireEvent.scroll(screen.getByLabelText(name), { nativeEvent: { contentOffset: { y: row * 36 } } })

/** Lets a wheel come to rest on a row. */
async function turn(name: string, row: number) {
  jest.useFakeTimers()
  await scroll(name, row)
  await act(() => jest.runOnlyPendingTimers())
  jest.useRealTimers()
}

test.each([
  ['its value as given, when nothing was turned', { value: '2024-05-01' }, undefined, '2024-05-01'],
  ['today, when there is no value either', {}, undefined, dayjs().format('YYYY-MM-DD')],
  ['the turned date in the wanted form', { value: '2024-05-01' }, 11, '2024/05/12'],
  [
    'the latest date in place of a later value',
    { value: '2024-05-01', maximumDate: '2024-04-02' },
    undefined,
    '2024/04/02',
  ],
])('on wheels a date picker answers %s', async (_, props, day, answer) => {
  await render(picker(props))
  if (day !== undefined) await turn('日', day)
  expect(onOK).not.toHaveBeenCalled()
  await fireEvent.press(screen.getByText('确定'))
  expect(onOK.mock.calls).toEqual([[answer]])
})

test('the system’s dialog opens once for each showing and gives one answer', async () => {
  const show = jest
    .fn()
    .mockResolvedValueOnce(new Date(2024, 4, 12))
    .mockResolvedValueOnce(undefined)
  platform.showDateDialog = show
  await render(picker({ value: '2024-05-01' }))
  expect(onOK.mock.calls).toEqual([['2024/05/12']])
  expect(show.mock.calls[0][0]).toMatchObject({ value: new Date(2024, 4, 1), minimumDate: new Date(1900, 0, 1) })
  await screen.rerender(picker({ visible: false }))
  expect(onCancel).not.toHaveBeenCalled()
  await screen.rerender(picker({}))
  expect(onCancel).toHaveBeenCalledTimes(1)
  expect(onOK).toHaveBeenCalledTimes(1)
})

test('a month is handed over on confirmation only, and within its limits', async () => {
  const [onChange, onOk, onDismiss] = [jest.fn(), jest.fn(), jest.fn()]
  const value = new Date(2024, 0, 31)
  await render(<CustomDatePicker visible mode="month" format="YYYY/MM" {...{ value, onChange, onOk, onDismiss }} />)
  await turn('月', 1)
  expect(screen.getByRole('heading')).toHaveTextContent('2024/02')
  await fireEvent.press(screen.getByText('取消'))
  expect(onDismiss).toHaveBeenCalledTimes(1)
  expect(onChange).not.toHaveBeenCalled()
  await fireEvent.press(screen.getByText('确定'))
  expect(onChange).toHaveBeenCalledWith(new Date(2024, 1, 29))
  expect(onOk).toHaveBeenCalledWith(new Date(2024, 1, 29))
})

test('a wheel that still turns counts with the row in its middle', async () => {
  jest.useFakeTimers()
  await render(picker({ value: '2024-05-01' }))
  await scroll('日', 11)
  await fireEvent.press(screen.getByText('确定'))
  expect(onOK.mock.calls).toEqual([['2024/05/12']])
  jest.useRealTimers()
})
