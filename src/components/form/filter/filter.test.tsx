import { fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { type FilterChip, FilterItems } from '../FilterItems'
import { GeneralFilterModal } from '../GeneralFilterModal'
import type { FilterGroupValue } from './groups'

const options = (...values: number[]) => values.map((value) => ({ label: `${value}`, value }))
const filterConfig = [
  { key: 'level', title: '等级', filterOptions: options(10, 11) },
  { key: 'type', filterOptions: options(20, 21) },
]
const confirmed = jest.fn()

/** Keeps what was confirmed, as the lists do. */
function Filter({ first = [] }: { first?: FilterGroupValue[] }) {
  const [chosen, setChosen] = useState(first)
  return (
    <GeneralFilterModal
      filterConfig={filterConfig}
      defaultValue={chosen}
      onConfirm={(value) => {
        setChosen(value)
        confirmed(value)
      }}
    />
  )
}

const press = (text: string) => fireEvent.press(screen.getByText(text))
const open = () => fireEvent.press(screen.getByRole('button', { name: /^筛选/ }))
const ticked = () => ['10', '11', '20', '21'].filter((name) => screen.queryByRole('checkbox', { name, checked: true }))

beforeEach(() => confirmed.mockClear())

test('the dialog opens with the choice it is given and reports another only when that is confirmed', async () => {
  await render(<Filter first={[{ key: 'level', value: [10] }]} />)
  await open()
  expect(ticked()).toEqual(['10'])
  await press('11')
  await press('21')
  expect(confirmed).not.toHaveBeenCalled()
  await press('确定')
  expect(confirmed).toHaveBeenCalledWith([
    { key: 'level', value: [10, 11] },
    { key: 'type', value: [21] },
  ])
  expect(screen.queryByText('确定')).toBeNull()
  await open()
  expect(ticked()).toEqual(['10', '11', '21'])
})

test('closing the dialog drops what was not confirmed', async () => {
  await render(<Filter first={[{ key: 'level', value: [10] }]} />)
  await open()
  await press('重置')
  expect(ticked()).toEqual([])
  await fireEvent.press(screen.getByRole('button', { name: '关闭' }))
  await open()
  expect(ticked()).toEqual(['10'])
  expect(confirmed).not.toHaveBeenCalled()
})

test('confirming nothing reports an empty choice', async () => {
  await render(<Filter />)
  await open()
  await press('确定')
  expect(confirmed).toHaveBeenCalledWith([])
})

test('a chip turns on and off, unless it cannot be chosen, and leaves the given record as it is', async () => {
  const chips: FilterChip[] = [
    { key: 1, value: 'free' },
    { key: 2, value: 'fixed', unSelectable: true },
  ]
  const report = jest.fn()
  await render(<FilterItems filterArr={chips} onPress={report} />)
  await press('fixed')
  expect(report).not.toHaveBeenCalled()
  await press('free')
  expect(report.mock.lastCall[0]).toEqual([{ key: 1, value: 'free', selected: true }, chips[1]])
  expect(chips[0]?.selected).toBeUndefined()
  await press('free')
  expect(report.mock.lastCall[0][0].selected).toBe(false)
  expect(report).toHaveBeenCalledTimes(2)
})
