import { fireEvent, render, screen } from '@testing-library/react-native'
import { AreaFilterModal } from '../AreaFilterModal'
import { AreaSelectModal } from '../AreaSelectModal'
import { FilterModal } from '../FilterModal'

const city = (name: string) => ({ label: name, value: name })
const regions = [
  { ...city('江苏'), children: [city('苏州'), city('无锡')] },
  { ...city('浙江'), children: [{ ...city('杭州'), children: [] }] },
]

test('the choice of services and regions is kept until it is reset', () => {
  const confirm = jest.fn()
  const { rerender } = render(<FilterModal onConfirm={confirm} />)
  const press = (name: string) => fireEvent.press(screen.getByText(name))
  const open = () => fireEvent.press(screen.getByLabelText(/^筛选/))
  const confirmed = () => {
    press('确定')
    open()
    return confirm.mock.lastCall?.[0]
  }
  open()
  expect(confirmed()).toEqual({ service: [] })

  rerender(<FilterModal onConfirm={confirm} options={regions} />)
  for (const name of ['智慧金融', '质量监管', '江苏', '无锡']) press(name)
  expect(screen.queryByText('请选择')).toBeNull()
  expect(confirmed()).toEqual({ service: ['isFinance', 'isQuality'], address: '江苏无锡' })

  press('智慧金融')
  press('浙江')
  expect(screen.queryByText('苏州')).toBeNull()
  expect(screen.getByText('请选择')).toBeTruthy()
  // Other regions wait while one of the old is chosen.
  rerender(<FilterModal onConfirm={confirm} options={[city('安徽')]} />)
  press('杭州')
  expect(confirmed()).toEqual({ service: ['isQuality'], address: '浙江杭州' })

  press('重置')
  press('安徽')
  expect(confirmed()).toEqual({ service: [], address: '安徽' })
})

const press = (...names: string[]) => {
  for (const name of names) fireEvent.press(screen.getByText(name))
}

test('the region of a form stands chosen once the regions are there, and only another choice replaces it', () => {
  const [confirm, close] = [jest.fn(), jest.fn()]
  const sheet = (options: typeof regions) => (
    <AreaSelectModal visible options={options} value={['江苏', '无锡']} onConfirm={confirm} onClose={close} />
  )
  const { rerender } = render(sheet([]))
  expect(screen.queryByText('所在地区')).toBeNull()
  press('确定')
  rerender(sheet(regions))
  expect(screen.getByRole('option', { name: '无锡', selected: true })).toBeTruthy()
  press('重置', '确定')
  expect(close).toHaveBeenCalledTimes(2)
  expect(confirm).not.toHaveBeenCalled()
  press('江苏', '苏州', '确定')
  expect(confirm.mock.calls).toEqual([[['江苏', '苏州']]])
})

test('a list is filtered by the deepest region, and by none after a reset', () => {
  const confirm = jest.fn()
  render(<AreaFilterModal options={regions} onConfirm={confirm} />)
  const open = () => fireEvent.press(screen.getByLabelText(/^筛选/))
  open()
  press('江苏', '苏州', '确定')
  open()
  press('重置', '确定')
  expect(confirm.mock.calls).toEqual([[city('苏州')], [undefined]])
})
