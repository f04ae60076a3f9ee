import { fireEvent, render, screen } from '@testing-library/react-native'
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

test('a component takes the colours of the theme around it; without a provider the theme cannot be changed', async () => {
  const labelColor = async (initTheme?: string, type: 'default' | 'primary' = 'primary') => {
    const button = <Button type={type}>确定</Button>
    await render(initTheme ? <ThemeProvider initTheme={initTheme}>{button}</ThemeProvider> : button)
    return screen.getByText('确定').props.style.color
  }
  expect(await labelColor()).toBe('#fff')
  expect(await labelColor('morsk-light')).toBe('#2a304b')
  expect(await labelColor('morsk-light', 'default')).toBe('#2a304b')
  expect(await labelColor('none of these')).toBe('#fff')

  await render(<Switcher />)
  await expect(fireEvent.press(screen.getByText('default'))).rejects.toThrow('please call the setTheme function')
})

test('an input misses a text after an edit and looks at its form when it is left', async () => {
  const onChange = jest.fn()
  await render(<Input label="邮箱" type="email" required onChange={onChange} />)
  const field = screen.getByLabelText('邮箱')
  const type = (text: string) => fireEvent.changeText(field, text)
  const complaint = () => screen.queryByRole('alert')?.props.children

  await type('a')
  expect(complaint()).toBeUndefined()
  await fireEvent(field, 'blur')
  expect(complaint()).toBe('邮箱格式不合法')
  await type('ab')
  expect(complaint()).toBeUndefined()
  await fireEvent.press(screen.getByRole('button', { name: '清空' }))
  expect(complaint()).toBe('不能为空')
  await type('c')
  expect(onChange.mock.calls).toEqual([
    ['a', true],
    ['ab', false],
    ['', true],
    ['c', false],
  ])
})

test('choices report where they start, and keep what the user chose whatever their owner says later', async () => {
  const options = [1, 2, 3].map((value) => ({ label: `第${value}项`, value }))
  const onRadio = jest.fn()
  const onCheckbox = jest.fn()
  const form = (val: number) => (
    <>
      <Radio options={options} val={val} onChange={onRadio} />
      <Checkbox value={val === 2} onValueChange={onCheckbox} />
    </>
  )
  await render(form(2))
  await fireEvent(screen.getByRole('radio', { name: '第3项' }), 'pressIn')
  await fireEvent.press(screen.getByRole('checkbox'))
  await screen.rerender(form(1))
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
  await render(
    <>
      <List<string> pagination getData={getData} renderItem={({ item }) => <Text>{item}</Text>} testID="list" />
      <Toast />
    </>,
  )
  for (const _ of [1, 2]) {
    await fireEvent(screen.getByTestId('list'), 'scrollBeginDrag')
    await fireEvent(screen.getByTestId('list'), 'endReached')
  }
  expect(pages).toEqual([1, 2, 2])
  expect(screen.getByText('canceled')).toBeTruthy()
})

test('a select shows the label of its value and opens its options', async () => {
  const onChange = jest.fn()
  await render(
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
  await fireEvent.press(screen.getByDisplayValue('光伏'))
  await fireEvent.press(screen.getByText('储能'))
  expect(onChange).toHaveBeenCalledWith(1)
})
