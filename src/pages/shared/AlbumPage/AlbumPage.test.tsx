import { CameraRoll, cameraRollEventEmitter, iosRefreshGallerySelection } from '@react-native-camera-roll/camera-roll'
import { NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { StackScreen } from '@/components/page/StackScreen'
import AlbumPage from './AlbumPage'

jest.mock('@react-native-camera-roll/camera-roll', () => ({
  CameraRoll: { getPhotos: jest.fn() },
  cameraRollEventEmitter: { addListener: jest.fn() },
  iosRefreshGallerySelection: jest.fn(async () => true),
}))
jest.mock('expo-image-picker', () => ({}))
jest.mock('@/platform/storagePermission', () => ({ requestStorage: async () => undefined }))

const mockReceive = jest.fn()
jest.mock('@/hooks/useParams', () => ({ useParams: () => ({ onMediaReceived: mockReceive, maxSelectionNum: 9 }) }))

/** What the app may see from now on. */
const show = (limited: boolean, ...names: string[]) =>
  jest.mocked(CameraRoll.getPhotos).mockResolvedValue({
    edges: names.map((uri) => ({ node: { image: { uri } } })),
    limited,
  } as never)

test('who has opened only some photos of an iPhone chooses others from the album, and keeps what he has ticked', async () => {
  const remove = jest.fn()
  const listen = jest.mocked(cameraRollEventEmitter.addListener).mockReturnValue({ remove } as never)
  show(true, 'a', 'b', 'c')
  await render(
    <NavigationContainer>
      <StackScreen routes={[{ name: 'AlbumPage', component: AlbumPage }]} />
    </NavigationContainer>,
  )
  for (const box of await screen.findAllByRole('checkbox')) await fireEvent.press(box)
  await fireEvent.press(screen.getByText('选择更多照片'))
  expect(iosRefreshGallerySelection).toHaveBeenCalled()

  show(true, 'new', 'a', 'c')
  const [event, hear] = listen.mock.calls[0] ?? []
  expect(event).toBe('onLibrarySelectionChange')
  await act(async () => hear?.('Changes occured'))
  expect(screen.getAllByRole('checkbox')).toHaveLength(3)
  await fireEvent.press(screen.getByText('使用照片(2/9)'))
  expect(mockReceive).toHaveBeenCalledWith(['a', 'c'], 'photo')

  show(false, 'a')
  await act(async () => hear?.('Changes occured'))
  expect(screen.queryByText('选择更多照片')).toBeNull()
  expect(remove).toHaveBeenCalled()
})
