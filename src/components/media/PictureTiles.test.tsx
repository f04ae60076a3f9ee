import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { HeldFile } from '@/services/uploadFiles'
import { ImageResize } from '@/utils/ImageResize'
import type { MediaReceivedCallback } from './ImagesPicker'
import { PictureTiles, usePictures } from './PictureTiles'

const mockNavigate = jest.fn()
const mockToast = jest.fn()
const mockPreview = { handBack: (_code: number, _left: readonly { uri: string }[]) => {} }
const mockPicker = { room: 0, receive: (() => {}) as MediaReceivedCallback }
jest.mock('@/hooks/useNavigate', () => ({ useNavigate: () => mockNavigate }))
jest.mock('@/components/dialog/useToast', () => ({ SHORT: 1500, useToast: () => mockToast }))
jest.mock('@/utils/ImageResize', () => ({ ImageResize: jest.fn() }))
jest.mock('@/hooks/useBackDataCallback', () => ({
  useBackDataCallback: (handBack: typeof mockPreview.handBack) => {
    mockPreview.handBack = handBack
    return 7
  },
}))
jest.mock('./ImagesPicker', () => ({
  ImagesPicker: ({ maxSelectionNum, onMediaReceived }: { maxSelectionNum: number; onMediaReceived: () => void }) => {
    Object.assign(mockPicker, { room: maxSelectionNum, receive: onMediaReceived })
    return null
  },
}))

let held: ReturnType<typeof usePictures>
function Form({ stored, removal }: { stored: HeldFile[]; removal?: 'preview' }) {
  held = usePictures(stored)
  return <PictureTiles {...held} limit={5} removal={removal} />
}
const uris = () => held.files.map(({ uri }) => uri)

const stored = [
  { uri: 'https://files.example/1.jpg?sign=1', key: '1' },
  // Tasks call all their files pictures.
  { uri: 'https://files.example/report.pdf', key: '2', name: '报告.PDF', type: 'image/jpg' },
]

test('copies are made one after the other, count until then, and are missed aloud', async () => {
  const copies = new Map<string, (copy: object | null) => void>()
  jest.mocked(ImageResize).mockImplementation((uri) => new Promise((done) => copies.set(uri, done as never)))
  const finish = (uri: string, copy: object | null) => act(async () => copies.get(uri)?.(copy))
  await render(<Form stored={stored} />)
  expect(mockPicker.room).toBe(3)

  await act(() => void mockPicker.receive(['a', 'b', 'broken'], 'photo'))
  expect([held.preparing, screen.getAllByLabelText('图片处理中').length]).toEqual([3, 3])
  expect([...copies.keys()]).toEqual(['a'])
  await finish('a', { uri: 'blob:a' })
  expect([held.preparing, ...uris().slice(2)]).toEqual([2, 'blob:a'])
  await finish('b', { uri: 'blob:b' })
  await finish('broken', null)
  expect([held.preparing, ...uris().slice(2)]).toEqual([0, 'blob:a', 'blob:b'])
  expect(mockToast.mock.calls).toEqual([['1张图片无法读取，未添加', 1500, 'warning']])
  expect(mockPicker.room).toBe(1)

  await fireEvent.press(screen.getByLabelText('移除图片2'))
  await fireEvent.press(screen.getByLabelText('移除报告.PDF'))
  expect(uris()).toEqual([stored[0]?.uri, 'blob:b'])
})

test('the preview shows pictures alone, and what is deleted there leaves the form', async () => {
  const unending = { uri: 'https://files.example/3f2a', name: '3f2a', type: 'image/jpg' }
  await render(<Form stored={[...stored, unending]} removal="preview" />)
  await fireEvent.press(screen.getByLabelText('查看图片2'))
  expect(mockNavigate.mock.calls).toEqual([
    [
      'ImagePreviewPage',
      {
        current: 1,
        images: [{ uri: stored[0]?.uri }, { uri: unending.uri }],
        deletable: true,
        selectable: false,
        actionCode: 7,
      },
    ],
  ])
  await act(() => mockPreview.handBack(0, [{ uri: unending.uri }]))
  expect(uris()).toEqual([stored[1]?.uri, unending.uri])
  expect(screen.queryByLabelText(/^移除/)).toBeNull()
})
