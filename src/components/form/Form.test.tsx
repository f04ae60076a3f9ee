import { fireEvent, render, screen } from '@testing-library/react-native'
import { Pressable } from 'react-native'
import { Button } from '@/components/basic/Button'
import { Form } from './Form'

test('a form takes no entries as long as one of its buttons loads', async () => {
  const choose = jest.fn()
  const form = (isSaving: boolean, isDeleting: boolean) => (
    <Form>
      <Pressable role="checkbox" onPress={choose} />
      <Button loading={isSaving}>保存</Button>
      <Button loading={isDeleting}>删除</Button>
    </Form>
  )
  const { rerender } = await render(form(false, false))
  const choicesWhile = async (...loading: [boolean, boolean]) => {
    choose.mockClear()
    await rerender(form(...loading))
    await fireEvent.press(screen.getByRole('checkbox'))
    return choose.mock.calls.length
  }
  expect(await choicesWhile(true, true)).toBe(0)
  expect(await choicesWhile(false, true)).toBe(0)
  expect(await choicesWhile(false, false)).toBe(1)
})
