import { fireEvent, render, screen } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { RadioSelectModal } from '@/components/dialog/RadioSelectModal'
import { profiles } from '@/workspace/profile'
import type { Workspace } from '@/workspace/types'
import { WorkspaceContext } from '@/workspace/useWorkspace'
import { Radio } from '../Radio'
import { SearchInput } from '../SearchInput'
import { Select } from '../Select'
import { chosenOffset, listHeight } from './listMeasures'

const onChange = jest.fn()
beforeEach(() => onChange.mockClear())

const calls = () => onChange.mock.calls.map(([value]) => value)

test.each([
  [3, 236],
  [8, 320],
  [20, 396],
])('on a screen 800 high a list of %d options is %d high', (rows, height) => {
  expect(listHeight(rows, 800)).toBeCloseTo(height)
})

test.each([
  [9, 200],
  [2, 0],
  [-1, 0],
])('there it opens with option %d chosen at offset %d', (chosen, offset) => {
  expect(chosenOffset(chosen, 800)).toBe(offset)
})

test('a select shows its owner’s value and reports every choice, also the same one', async () => {
  const options = [
    { label: '一', value: 1 },
    { label: '文字一', value: '1' },
  ]
  await render(<Select label="数字" options={options} value="1" onChange={onChange} />)
  const chosen = () => screen.getByRole('option', { selected: true })
  await fireEvent.press(screen.getByDisplayValue('文字一'))
  expect(screen.getByRole('heading')).toHaveTextContent('请选择数字')
  expect(chosen()).toHaveTextContent('文字一')
  await fireEvent.press(chosen())
  expect(screen.queryByRole('heading')).toBeNull()
  await fireEvent.press(screen.getByDisplayValue('文字一'))
  await fireEvent.press(screen.getByText('一'))
  expect(calls()).toEqual(['1', 1])
  expect(screen.getByDisplayValue('文字一')).toBeTruthy()
})

test('a select without options says so, and one that cannot be edited stays closed', async () => {
  await render(<Select placeholder="请选择处理人" emptyDesc="请先选择场站名称" />)
  await fireEvent.press(screen.getByPlaceholderText('请选择处理人'))
  expect(screen.getByText('请先选择场站名称')).toBeTruthy()
  await screen.unmount()
  await render(<Select placeholder="请选择处理人" editable={false} />)
  await fireEvent.press(screen.getByPlaceholderText('请选择处理人'))
  expect(screen.queryByRole('heading')).toBeNull()
})

const yesNo = [
  { label: '是', value: true },
  { label: '否', value: false },
]
const touch = (name: string) => fireEvent(screen.getByRole('radio', { name }), 'pressIn')
const checked = () => screen.getByRole('radio', { checked: true })

test('a radio group reports its first choice and every new one, and shows the owner’s', async () => {
  const group = (val?: boolean) => <Radio options={yesNo} val={val} onChange={onChange} />
  await render(group(false))
  expect(checked()).toHaveTextContent('否')
  await touch('是')
  await touch('是')
  expect(checked()).toHaveTextContent('否')
  await touch('否')
  await screen.rerender(group(true))
  expect(checked()).toHaveTextContent('是')
  expect(calls()).toEqual([false, true, false, true])
})

test('a radio group without a value keeps the choice itself', async () => {
  await render(<Radio options={yesNo} onChange={onChange} />)
  await touch('否')
  expect(checked()).toHaveTextContent('否')
  expect(calls()).toEqual([undefined, false])
})

test('a list of entries unticks the ticked one, and follows its owner only when it opens or closes', async () => {
  const onClose = jest.fn()
  const options = [{ name: '混凝土屋面', value: 1 }, { name: '无编号' }]
  const sheet = (visible: boolean, value: number) => (
    <RadioSelectModal {...{ visible, value, options, onChange, onClose }} title="屋面类型" />
  )
  const ticked = () => screen.queryByRole('option', { selected: true })
  await render(sheet(true, 1))
  await screen.rerender(sheet(true, 2))
  expect(ticked()).toHaveTextContent('混凝土屋面')
  await fireEvent.press(screen.getByText('混凝土屋面'))
  expect(ticked()).toBeNull()
  await fireEvent.press(screen.getByText('无编号'))
  expect(calls()).toEqual([null, '无编号'])
  expect(onClose).toHaveBeenCalledTimes(2)
  await screen.rerender(sheet(false, 1))
  await screen.rerender(sheet(true, 1))
  expect(ticked()).toHaveTextContent('混凝土屋面')
})

const inWorkspace = (workspace: Workspace, node: ReactNode) => (
  <WorkspaceContext value={profiles[workspace]}>{node}</WorkspaceContext>
)

test.each([
  ['3.0', ['', '逆变器', '组串', '', '电表']],
  ['2.0', ['', '逆变器', '组串', '电表']],
] as const)('in workspace %s a search box reports %j', async (workspace, reports) => {
  const onClear = jest.fn()
  const box = (defaultValue?: string) =>
    inWorkspace(
      workspace,
      <SearchInput clear {...{ defaultValue, onClear }} onChangeText={onChange} placeholder="搜索" />,
    )
  const field = () => screen.getByPlaceholderText('搜索')
  await render(box())
  await fireEvent.changeText(field(), '逆变器')
  await screen.rerender(box('组串'))
  expect(field().props.value).toBe('组串')
  await fireEvent.press(screen.getByLabelText('清空'))
  expect(field().props.value).toBe('')
  expect(onClear).toHaveBeenCalledTimes(1)
  await fireEvent.changeText(field(), '电表')
  expect(calls()).toEqual(reports)
})
