import { fireEvent, render, screen } from '@testing-library/react-native'
import { Input } from '../Input'

const required = { required: true, message: '此项必填' }

test.each([
  ['nothing before the first edit', { required: true }, [], null],
  ['a missing text', { required: true }, ['a', ''], '不能为空'],
  ['a missing text in the words of its rule', { required: true, rules: [required] }, ['a', ''], '此项必填'],
  ['nothing about an optional text', { rules: [{ pattern: /^\d+$/, message: '只能是数字' }] }, ['a', ''], null],
  ['a wrong form', { rules: [required, { pattern: '^\\d+$', message: '只能是数字' }] }, ['1', '1a'], '只能是数字'],
  ['nothing right after a match with a global flag', { rules: [{ pattern: /1/g, message: '错' }] }, ['1', '21'], null],
  ['a wrong address', { type: 'email' }, ['me@home'], '邮箱格式不合法'],
  ['nothing about an address', { type: 'email' }, ['me@home', 'me@home.cn'], null],
  ['a wrong address in its own words', { type: 'email', rules: [{ type: 'email', message: '错' }] }, ['me'], '错'],
  [
    'what its own pattern says first',
    { type: 'email', rules: [{ pattern: /cn$/, message: '非 cn' }] },
    ['me'],
    '非 cn',
  ],
] as const)('an input reports %s', async (_, props, edits, message) => {
  await render(<Input {...props} testID="field" />)
  for (const text of edits) await fireEvent.changeText(screen.getByTestId('field'), text)
  expect(screen.queryByRole('alert')?.props.children ?? null).toBe(message)
})

test('a new value from the owner is shown, and judged only after an edit', async () => {
  const onChange = jest.fn()
  const field = (value: string) => <Input required value={value} onChange={onChange} testID="field" />
  await render(field('5'))
  await screen.rerender(field(''))
  expect(screen.queryByText('不能为空')).toBeNull()
  await fireEvent.changeText(screen.getByTestId('field'), '6')
  expect(onChange.mock.calls).toEqual([['6']])
  await screen.rerender(field('7'))
  expect(screen.getByTestId('field').props.value).toBe('7')
  await screen.rerender(field(''))
  expect(screen.getByText('不能为空')).toBeTruthy()
})

test('what was pasted over a text is cleaned, also when the same text comes of it', async () => {
  const onChange = jest.fn()
  await render(<Input value="138" clean={(text) => text.replace(/\D/g, '')} onChange={onChange} testID="field" />)
  await fireEvent.changeText(screen.getByTestId('field'), '1-38')
  expect(onChange.mock.calls).toEqual([['138']])
  expect(screen.getByTestId('field').props.value).toBe('138')
})

test('the eye shows and hides a password', async () => {
  await render(<Input type="password" testID="field" />)
  expect(screen.getByTestId('field').props.secureTextEntry).toBe(true)
  await fireEvent.press(screen.getByLabelText('显示密码'))
  expect(screen.getByTestId('field').props.secureTextEntry).toBe(false)
  await fireEvent.press(screen.getByLabelText('隐藏密码'))
  expect(screen.getByTestId('field').props.secureTextEntry).toBe(true)
})
