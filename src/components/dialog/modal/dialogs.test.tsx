import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from '@/components/text/Text'
import { BasicModal } from '../BasicModal'
import { ConfirmModel } from '../ConfirmModel'
import { InputModal } from '../InputModal'

const buttons = () => screen.queryAllByRole('button').length

test('an input dialog hands over the edited text, and starts anew from another value', async () => {
  const done = jest.fn()
  const dialog = (value: string) => <InputModal visible title="额度" textInputPorps={{ value }} onContinue={done} />
  const { rerender } = await render(dialog('5000'))
  await fireEvent.changeText(screen.getByDisplayValue('5000'), '600')
  await fireEvent.press(screen.getByText('确定'))
  expect(done).toHaveBeenCalledWith('600')
  await rerender(dialog('700'))
  expect(screen.getByDisplayValue('700')).toBeTruthy()
})

test('a confirm card has two buttons, or a footer in their place', async () => {
  const [back, go] = [jest.fn(), jest.fn()]
  const card = {
    title: '提示',
    message: '确定吗？',
    cancelText: '取消',
    continueText: '确定',
    goBack: back,
    onContinue: go,
  }
  const { rerender } = await render(<ConfirmModel {...card} />)
  await fireEvent.press(screen.getByText('取消'))
  await fireEvent.press(screen.getByText('确定'))
  expect([back, go].map((handler) => handler.mock.calls.length)).toEqual([1, 1])
  await rerender(<ConfirmModel {...card} footer={<Text>footer</Text>} />)
  expect(buttons()).toBe(0)
})

test('a basic dialog has only the controls that it has handlers for', async () => {
  const { rerender } = await render(<BasicModal visible title="" />)
  expect(screen.queryByRole('heading')).toBeNull()
  expect(buttons()).toBe(0)
  await rerender(<BasicModal visible onConfirm={() => {}} />)
  expect(buttons()).toBe(1)
  expect(screen.getByText('确认')).toBeTruthy()
})

test('a basic dialog that is a layer stays until it has faded out', async () => {
  jest.useFakeTimers()
  const layer = (visible: boolean) => (
    <BasicModal visible={visible} modalType="RNView">
      <Text>content</Text>
    </BasicModal>
  )
  const { rerender } = await render(layer(true))
  await act(() => jest.advanceTimersByTimeAsync(500))
  await rerender(layer(false))
  expect(screen.getByText('content')).toBeTruthy()
  await act(() => jest.advanceTimersByTimeAsync(500))
  expect(screen.queryByText('content')).toBeNull()
})
