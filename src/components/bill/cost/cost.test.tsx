import { fireEvent, render, screen } from '@testing-library/react-native'
import { CostModal } from '../CostModal'
import { cleanAmount, magnitudeOf } from './amount'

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

test('the sheet asks for the two costs that it needs, and closes once they are saved', async () => {
  const save = jest.fn().mockRejectedValueOnce('网络不给力').mockResolvedValueOnce(undefined)
  const warn = jest.spyOn(console, 'warn').mockImplementation()
  await render(<CostModal initValues={{ buildCost: 1234567, maintainCost: 0 }} onFinish={save} />)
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
  expect(warn).toHaveBeenCalledWith('网络不给力')
  expect(field('运维成本').props.value).toBe('0')

  await confirm()
  expect(screen.queryByText('确定')).toBeNull()
  await open()
  expect(field('运维成本').props.value).toBe('')
  expect(screen.queryByRole('alert')).toBeNull()
})
