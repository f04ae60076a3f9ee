import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ComponentProps } from 'react'
import { Colors } from '@/theme/index'
import { ActionSheetOptions } from '../ActionSheetOptions'
import { ActionSheetProvider } from '../ActionSheetProvider'
import { pressBackKey } from '../modal/pressBackKey'
import { useActionSheet } from '../useActionSheet'

type Show = ReturnType<typeof useActionSheet>['showActionSheetWithOptions']
let showSheet: Show

function Screen() {
  showSheet = useActionSheet().showActionSheetWithOptions
  return null
}

const open = (props?: ComponentProps<typeof ActionSheetProvider>) =>
  render(
    <ActionSheetProvider {...props}>
      <Screen />
    </ActionSheetProvider>,
  )
const show = (...request: Parameters<Show>) => act(() => showSheet(...request))

const ignore = () => {}
const rows = () => screen.queryAllByText(/./, { includeHiddenElements: true }).map((row) => row.props.children)
const press = (text: string) => fireEvent.press(screen.getByText(text))
const photo = { options: ['取消', '从手机相册中选择', '拍摄'], cancelButtonIndex: 0 }

test('the cancel row stands last, and each row reports its own place after the sheet has closed', async () => {
  await open()
  for (const [text, index] of [
    ['拍摄', 2],
    ['取消', 0],
  ] as const) {
    const chosen = jest.fn()
    await show(photo, chosen)
    expect(rows()).toEqual(['从手机相册中选择', '拍摄', '取消'])
    await press(text)
    expect(chosen.mock.calls).toEqual([[index]])
    expect(rows()).toEqual([])
  }
})

test('the destructive row is red, a cancel row never', async () => {
  await open()
  await show({ options: ['删除', '取消'], destructiveButtonIndex: 0, title: '确定删除吗？' }, ignore)
  expect(rows()).toEqual(['确定删除吗？', '删除', '取消'])
  expect(screen.getByText('删除')).toHaveStyle({ color: Colors.red })
  await show({ options: ['删除', '取消'], destructiveButtonIndex: 1, cancelButtonIndex: 1 }, ignore)
  expect(screen.getByText('取消')).toHaveStyle({ color: Colors.txtDark })
})

test('only the back key closes the sheet without a choice, and a later request replaces an earlier one', async () => {
  await open()
  const [first, second] = [jest.fn(), jest.fn()]
  await show(photo, first)
  await show({ options: ['其他'] }, second)
  await fireEvent.press(screen.getByTestId('modal-backdrop'))
  expect(rows()).toEqual(['其他'])
  await pressBackKey()
  expect(rows()).toEqual([])
  await show({ options: ['其他'] }, second)
  await press('其他')
  expect(first).not.toHaveBeenCalled()
  expect(second).toHaveBeenCalledTimes(1)
})

test("a system with a sheet of its own gets the caller's request as it is", async () => {
  const systemSheet = jest.fn()
  const chosen = jest.fn()
  await open({ systemSheet })
  await show(photo, chosen)
  expect(systemSheet).toHaveBeenCalledWith(photo, chosen)
  expect(rows()).toEqual([])
})

test('a screen outside every provider is told so', async () => {
  await render(<Screen />)
  expect(() => showSheet(photo, ignore)).toThrow()
})

test('an option list marks the chosen option alone, reports it, closes and leaves the given records as they are', async () => {
  const options = [
    { key: 1, value: '按时间', selected: true },
    { key: 2, value: '按收益' },
  ]
  const calls: unknown[] = []
  await render(
    <ActionSheetOptions
      visible
      optionArr={options}
      onPress={({ key }) => calls.push(key)}
      onClose={() => calls.push('closed')}
    />,
  )
  await press('按收益')
  expect(calls).toEqual([2, 'closed'])
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent('按收益')
  expect(options.map((option) => option.selected)).toEqual([true, undefined])
  await press('取消')
  expect(calls).toEqual([2, 'closed', 'closed'])
})
