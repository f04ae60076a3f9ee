import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { ActionSheetProvider } from '@/components/dialog/ActionSheetProvider'
import type { MediaReceivedCallback } from '@/components/media/ImagesPicker'
import { type PickedPhoto, pickPhotos } from '@/platform/photoLibrary'
import type { HeldFile } from '@/services/uploadFiles'
import { TaskImageUploader } from './TaskImageUploader'

const mockToast = jest.fn()
const mockNavigate = jest.fn()
jest.mock('@/hooks/useNavigate', () => ({ useNavigate: () => mockNavigate }))
jest.mock('@/hooks/useBackDataCallback', () => ({ useBackDataCallback: () => 0 }))
jest.mock('@/components/dialog/useToast', () => ({ SHORT: 1500, useToast: () => mockToast }))
jest.mock('@/platform/photoLibrary', () => ({ pickPhotos: jest.fn() }))

let held: readonly HeldFile[]
function Form() {
  const [files, setFiles] = useState<readonly HeldFile[]>([{ uri: 'https://files.example/1.jpg', name: '1.jpg' }])
  held = files
  return (
    <ActionSheetProvider systemSheet={null}>
      <TaskImageUploader files={files} setFiles={setFiles} maxLength={3} />
    </ActionSheetProvider>
  )
}
const choose = async (way: string) => {
  await fireEvent.press(screen.getByLabelText('上传图片'))
  await fireEvent.press(screen.getByText(way))
}

test('a task takes originals up to 20 MB, knows photos of the camera, and stops at its limit', async () => {
  const photo = (name: string, size: number): PickedPhoto => ({ uri: `file:///${name}`, name, type: 'image/png', size })
  const good = photo('roof.png', 20 * 1024 * 1024)
  jest.mocked(pickPhotos).mockResolvedValue([good, photo('large.png', good.size + 1)])
  await render(<Form />)
  await choose('从手机相册中选择')
  expect(pickPhotos).toHaveBeenCalledWith(2)
  expect(held.slice(1)).toEqual([good])
  expect(mockToast.mock.calls).toEqual([['图片大小不能超过20MB', 1500, 'warning']])

  await choose('拍摄')
  const [page, { onMediaReceived }] = mockNavigate.mock.lastCall as [string, { onMediaReceived: MediaReceivedCallback }]
  expect(page).toBe('CameraPage')
  await act(() => onMediaReceived('file:///shot.jpg', 'photo'))
  expect(held[2]).toMatchObject({ uri: 'file:///shot.jpg', type: 'image/jpeg', from: 'camera' })
  expect(screen.queryByLabelText('上传图片')).toBeNull()
})
