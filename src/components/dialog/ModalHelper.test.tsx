import { fireEvent, render, screen } from '@testing-library/react-native'
import { ModalHelper } from './ModalHelper'

const question = { title: '提示', message: '请确认内容是否填写完整。' }

test.each([
  ['确定', 1, 0],
  ['取消', 0, 1],
])('%s answers the question and closes it', async (answer, confirmed, canceled) => {
  const [onConfirm, onCancel] = [jest.fn(), jest.fn()]
  await render(ModalHelper.createModal({ ...question, onConfirm, onCancel }))
  await fireEvent.press(screen.getByText(answer))
  expect(onConfirm).toHaveBeenCalledTimes(confirmed)
  expect(onCancel).toHaveBeenCalledTimes(canceled)
  expect(screen.queryByText(question.message)).toBeNull()
})

test('nobody needs to hear of a "no"', async () => {
  await render(ModalHelper.createModal({ ...question, onConfirm: jest.fn() }))
  await fireEvent.press(screen.getByText('取消'))
  expect(screen.queryByText(question.title)).toBeNull()
})
