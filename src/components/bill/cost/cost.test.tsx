import { fireEvent, render, screen } from '@testing-library/react-native'
import { CostModal } from '../CostModal'
import { cleanAmount, magnitudeOf } from './amount'

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ isFocused: () => true }),
}))
const mockToast = jest.fn()
jest.mock('@/components/dialog/useToast', () => ({ SHORT: 1500, useToast: () => mockToast }))

test.each([
  ['1,234,567', '1234567'],
  ['12.345', '12.34'],
  ['12.', '12.'],
  ['12.3.4', '12.3'],
  ['1234567890', '999999999'],
  ['999999999.5', '999999999'],
  ['1,234元', '1234'],
  ['￥1,234元', '1234'],
  ['-5', '5'],
  ['.5', '0.5'],
  ['万元', ''],
  ['', ''],
])('the text "%s" becomes the amount "%s"', (text, amount) => {
  expect(cleanAmount(text)).toBe(amount)
})

test.each([
  [0.99, undefined],
  [1, '个'],
  ['9.99', '个'],
  [10, '十'],
  [999, '百'],
  ['1000', '千'],
  [10000, '万'],
  [100000, '十万'],
  [1234567, '百万'],
  [10000000, '千万'],
  [999999999, '亿'],
])('the magnitude of %s is %s', (amount, word) => {
  expect(magnitudeOf(amount)).toBe(word)
})

const field = (label: string) => screen.getByLabelText(label)
const open = () => fireEvent.press(screen.getByRole('button', { name: '成本设置' }))
const confirm = () => fireEvent.press(screen.getByText('确定'))

test('the sheet begins with the present costs, asks for the two that it needs, and closes once they are saved', async () => {
  const present = jest.fn(async () => ({ buildCost: 1234567, maintainCost: 0 }))
  const save = jest.fn().mockRejectedValueOnce('网络不给力').mockResolvedValueOnce(undefined)
  await render(<CostModal initValues={present} onFinish={save} />)
  await open()
  expect(field('建站成本').props.value).toBe('1,234,567')
  expect(field('运维成本').props.value).toBe('')

  await confirm()
  expect(save).not.toHaveBeenCalled()
  expect(screen.getByRole('alert')).toHaveTextContent('请输入运维成本')

  await fireEvent.changeText(field('运维成本'), '0')
  expect(screen.queryByRole('alert')).toBeNull()
  await confirm()
  expect(save).toHaveBeenLastCalledWith({ buildCost: 1234567, maintainCost: '0' })
  expect(mockToast).toHaveBeenCalledWith('网络不给力', 1500, undefined)
  expect(field('运维成本').props.value).toBe('0')

  await confirm()
  expect(screen.queryByText('确定')).toBeNull()
  present.mockResolvedValueOnce({ buildCost: 2000, maintainCost: 0 })
  await open()
  expect(field('建站成本').props.value).toBe('2,000')
  await confirm()
  await fireEvent.press(screen.getByRole('button', { name: '关闭' }))
  await open()
  expect(screen.queryByRole('alert')).toBeNull()
})
