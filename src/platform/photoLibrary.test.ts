import { CameraRoll } from '@react-native-camera-roll/camera-roll'
import { launchImageLibraryAsync } from 'expo-image-picker'
import { pickPhotos, savePhoto } from './photoLibrary'

jest.mock('@react-native-camera-roll/camera-roll', () => ({ CameraRoll: { saveAsset: jest.fn() } }))
jest.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: jest.fn(),
  UIImagePickerPreferredAssetRepresentationMode: {},
}))
jest.mock('./pictures', () => ({
  resizePicture: async (uri: string) => {
    if (uri.includes('broken')) throw new Error('no picture')
    return { uri: 'file:///copy.jpg', size: 9 }
  },
}))

test.each([
  ['saved on an iPhone whose photos the app may not read', 'E_UNABLE_TO_SAVE', 'RCTErrorDomain', true],
  ['saved on an old Android phone whose photos it may not read', 'E_UNABLE_TO_SAVE', undefined, true],
  ['not saved, as the phone is full', 'E_UNABLE_TO_SAVE', 'PHPhotosErrorDomain', false],
  ['not saved, as the user keeps the library closed', 'E_PHOTO_LIBRARY_AUTH_DENIED', 'RCTErrorDomain', false],
])('a photo is %s', async (_case, code, domain, isSaved) => {
  const failure = Object.assign(new Error(), { code, domain })
  jest.mocked(CameraRoll.saveAsset).mockRejectedValue(failure)
  await (isSaved ? expect(savePhoto('a')).resolves.toBeUndefined() : expect(savePhoto('a')).rejects.toBe(failure))
})

test('photos that few can show become JPEG files, the others stay as they were taken', async () => {
  jest.spyOn(console, 'warn').mockImplementation()
  const photo = (fileName: string, mimeType: string) => ({
    uri: `file:///${fileName}`,
    fileName,
    mimeType,
    fileSize: 5,
  })
  const assets = [photo('a.png', 'image/png'), photo('b.c.heic', 'image/heic'), photo('broken.heic', 'image/heic')]
  jest.mocked(launchImageLibraryAsync).mockResolvedValue({ canceled: false, assets } as never)
  expect(await pickPhotos(3)).toEqual([
    { uri: 'file:///a.png', name: 'a.png', type: 'image/png', size: 5 },
    { uri: 'file:///copy.jpg', name: 'b.c.jpg', type: 'image/jpeg', size: 9 },
    { uri: 'file:///broken.heic', name: 'broken.heic', type: 'image/heic', size: 5 },
  ])
})
