import { fireEvent, render, screen } from '@testing-library/react-native'
import { AreaFilterModal } from '../AreaFilterModal'
import { AreaSelectModal } from '../AreaSelectModal'
import { FilterModal } from '../FilterModal'

const city = (name: string) => ({ label: name, value: name })
const regions = [
  { ...city('江苏'), children: [city('苏州'), city('无锡')] },
  { ...city('浙江'), children: [{ ...city('杭州'), children: [] }] },
]

test('the choice of services and regions is kept until it is reset', async () => {
  const confirm = jest.fn()
  const { rerender } = await render(<FilterModal onConfirm={confirm} />)
  const press = (name: string) => fireEvent.press(screen.getByText(name))
  const open = () => fireEvent.press(screen.getByLabelText(/^筛选/))
  const confirmed = async () => {
    await press('确定')
    await open()
    return confirm.mock.lastCall?.[0]
  }
  await open()
  expect(await confirmed()).toEqual({ service: [] })

  await rerender(<FilterModal onConfirm={confirm} options={regions} />)
  for (const name of ['智慧金融', '质量监管', '江苏', '无锡']) await press(name)
  expect(screen.queryByText('请选择')).toBeNull()
  expect(await confirmed()).toEqual({ service: ['isFinance', 'isQuality'], address: '江苏无锡' })

  await press('智慧金融')
  await press('浙江')
  expect(screen.queryByText('苏州')).toBeNull()
  expect(screen.getByText('请选择')).toBeTruthy()
  // Other regions wait while one of the old is chosen.
  await rerender(<FilterModal onConfirm={confirm} options={[city('安徽')]} />)
  await press('杭州')
  expect(await confirmed()).toEqual({ service: ['isQuality'], address: '浙江杭州' })

  await press('重置')
  await press('安徽')
  expect(await confirmed()).toEqual({ service: [], address: '安徽' })
})

const press = async (...names: string[]) => {
  for (const name of names) await fireEvent.press(screen.getByText(name))
}

test('the region of a form stands chosen once the regions are there, and only another choice replaces it', async () => {
  const [confirm, close] = [jest.fn(), jest.fn()]
  const sheet = (options: typeof regions) => (
    <AreaSelectModal visible options={options} value={['江苏', '无锡']} onConfirm={confirm} onClose={close} />
  )
  const { rerender } = await render(sheet([]))
  expect(screen.queryByText('所在地区')).toBeNull()
  await press('确定')
  await rerender(sheet(regions))
  expect(screen.getByRole('option', { name: '无锡', selected: true })).toBeTruthy()
  await press('重置', '确定')
  expect(close).toHaveBeenCalledTimes(2)
  expect(confirm).not.toHaveBeenCalled()
  await press('江苏', '苏州', '确定')
  expect(confirm.mock.calls).toEqual([[['江苏', '苏州']]])
})

test('a list is filtered by the deepest region, and by none after a reset', async () => {
  const confirm = jest.fn()
  await render(<AreaFilterModal options={regions} onConfirm={confirm} />)
  const open = () => fireEvent.press(screen.getByLabelText(/^筛选/))
  await open()
  await press('江苏', '苏州', '确定')
  await open()
  await press('重置', '确定')
  expect(confirm.mock.calls).toEqual([[city('苏州')], [undefined]])
})
