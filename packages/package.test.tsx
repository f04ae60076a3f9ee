import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { Button } from './Button'
import { Checkbox } from './Checkbox'
import { Input } from './Input'
import { List } from './List'
import { Radio } from './Radio'
import { Select } from './Select'
import { Toast } from './Toast'
import { ThemeProvider, useTheme } from './theme/ThemeProvider'

jest.spyOn(console, 'log').mockImplementation()

function Switcher() {
  const [theme, setTheme] = useTheme()
  return <Text onPress={() => setTheme('morsk-light')}>{theme}</Text>
}

test('a component takes the colours of the theme around it; without a provider the theme cannot be changed', () => {
  const labelColor = (initTheme?: string, type: 'default' | 'primary' = 'primary') => {
    const button = <Button type={type}>确定</Button>
    render(initTheme ? <ThemeProvider initTheme={initTheme}>{button}</ThemeProvider> : button)
    return screen.getByText('确定').props.style.color
  }
  expect(labelColor()).toBe('#fff')
  expect(labelColor('morsk-light')).toBe('#2a304b')
  expect(labelColor('morsk-light', 'default')).toBe('#2a304b')
  expect(labelColor('none of these')).toBe('#fff')

  render(<Switcher />)
  expect(() => fireEvent.press(screen.getByText('default'))).toThrow('please call the setTheme function')
})

test('an input misses a text after an edit and looks at its form when it is left', () => {
  const onChange = jest.fn()
  render(<Input label="邮箱" type="email" required onChange={onChange} />)
  const field = screen.getByLabelText('邮箱')
  const type = (text: string) => fireEvent.changeText(field, text)
  const complaint = () => screen.queryByRole('alert')?.props.children

  type('a')
  expect(complaint()).toBeUndefined()
  fireEvent(field, 'blur')
  expect(complaint()).toBe('邮箱格式不合法')
  type('ab')
  expect(complaint()).toBeUndefined()
  fireEvent.press(screen.getByRole('button', { name: '清空' }))
  expect(complaint()).toBe('不能为空')
  type('c')
  expect(onChange.mock.calls).toEqual([
    ['a', true],
    ['ab', false],
    ['', true],
    ['c', false],
  ])
})

test('choices report where they start, and keep what the user chose whatever their owner says later', () => {
  const options = [1, 2, 3].map((value) => ({ label: `第${value}项`, value }))
  const onRadio = jest.fn()
  const onCheckbox = jest.fn()
  const form = (val: number) => (
    <>
      <Radio options={options} val={val} onChange={onRadio} />
      <Checkbox value={val === 2} onValueChange={onCheckbox} />
    </>
  )
  render(form(2))
  fireEvent(screen.getByRole('radio', { name: '第3项' }), 'pressIn')
  fireEvent.press(screen.getByRole('checkbox'))
  screen.rerender(form(1))
  expect(screen.getByRole('radio', { name: '第3项', checked: true })).toBeTruthy()
  expect(onRadio.mock.calls).toEqual([[2], [3]])
  expect(onCheckbox.mock.calls).toEqual([[true], [false]])
})

test('a list asks for the page that failed once more, and tells every reason', async () => {
  const rows = (first: number) => Array.from({ length: 10 }, (_, index) => `第${first + index}行`)
  const pages: number[] = []
  const getData = jest.fn(async ({ current = 0 } = {}) => {
    pages.push(current)
    if (pages.length === 2) throw 'canceled'
    return { data: { dataList: rows(current * 10), total: 25 } }
  })
  const settle = () => act(async () => {})
  render(
    <>
      <List<string> pagination getData={getData} renderItem={({ item }) => <Text>{item}</Text>} testID="list" />
      <Toast />
    </>,
  )
  await settle()
  for (const _ of [1, 2]) {
    fireEvent(screen.getByTestId('list'), 'scrollBeginDrag')
    fireEvent(screen.getByTestId('list'), 'endReached')
    await settle()
  }
  expect(pages).toEqual([1, 2, 2])
  expect(screen.getByText('canceled')).toBeTruthy()
})

test('a select shows the label of its value and opens its options', () => {
  const onChange = jest.fn()
  render(
    <Select
      label="系统"
      options={[
        { label: '光伏', value: 0 },
        { label: '储能', value: 1 },
      ]}
      value={0}
      onChange={onChange}
    />,
  )
  fireEvent.press(screen.getByDisplayValue('光伏'))
  fireEvent.press(screen.getByText('储能'))
  expect(onChange).toHaveBeenCalledWith(1)
})
