import { fireEvent, render, screen } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { ActionSheetProvider } from '@/components/dialog/ActionSheetProvider'
import { pickPdf } from '@/platform/documentPicker'
import { requestStorage } from '@/platform/storagePermission'
import { FilesPicker } from './FilesPicker'
import { ImagesPicker } from './ImagesPicker'

const mockNavigate = jest.fn()
jest.mock('@/hooks/useNavigate', () => ({ useNavigate: () => mockNavigate }))
jest.mock('@/platform/documentPicker', () => ({ PICKER_OPEN: 'open', pickPdf: jest.fn() }))
jest.mock('@/platform/storagePermission', () => ({ requestStorage: jest.fn() }))

const onMediaReceived = jest.fn()
beforeEach(() => jest.clearAllMocks())

const inSheets = (node: ReactNode) => <ActionSheetProvider systemSheet={null}>{node}</ActionSheetProvider>
const offered = () => ['从手机相册中选择', '拍摄', '取消'].filter((text) => screen.queryByText(text))

test.each([
  ['从手机相册中选择', [['AlbumPage', { onMediaReceived, maxSelectionNum: 4 }]]],
  ['拍摄', [['CameraPage', { onMediaReceived }]]],
  ['取消', []],
])('the choice "%s" opens its page', async (choice, opened) => {
  const picker = (maxSelectionNum: number) => inSheets(<ImagesPicker {...{ onMediaReceived, maxSelectionNum }} />)
  await render(picker(5))
  await screen.rerender(picker(4))
  await fireEvent.press(screen.getByText('上传图片'))
  await fireEvent.press(screen.getByText(choice))
  expect(mockNavigate.mock.calls).toEqual(opened)
})

test.each([
  [undefined, ['从手机相册中选择', '拍摄', '取消']],
  [0, ['从手机相册中选择', '拍摄', '取消']],
  [2, ['从手机相册中选择', '取消']],
])('with %s options the sheet offers %j', async (optionsLength, texts) => {
  await render(inSheets(<ImagesPicker {...{ onMediaReceived, optionsLength }} />))
  await fireEvent.press(screen.getByText('上传图片'))
  expect(offered()).toEqual(texts)
})

const file = { uri: 'file:///合同.pdf', name: '合同.pdf', size: 12 }
const opened = Object.assign(new Error('already open'), { code: 'open' })

test.each([
  ['a granted permission', async () => true, async () => [file], [[[file]]], undefined],
  ['a system that asks for none', async () => undefined, async () => [file], [[[file]]], undefined],
  ['a refused permission', async () => false, async () => [file], [], undefined],
  ['a failed request', async () => Promise.reject('failed'), async () => [file], [], 'failed'],
  ['a closed picker', async () => true, async () => [], [], 'cancelled'],
  [
    'a second picker',
    async () => true,
    async () => Promise.reject(opened),
    [],
    'multiple pickers were opened, only the last will be considered',
  ],
])('after %s a form gets what was picked, or nothing', async (_, permission, picked, received, warning) => {
  const warn = jest.spyOn(console, 'warn').mockImplementation()
  jest.mocked(requestStorage).mockImplementation(permission)
  jest.mocked(pickPdf).mockImplementation(picked)
  await render(<FilesPicker onMediaReceived={onMediaReceived} />)
  await fireEvent.press(screen.getByText('上传PDF'))
  expect(onMediaReceived.mock.calls).toEqual(received)
  expect(warn.mock.calls).toEqual(warning ? [[warning]] : [])
})
