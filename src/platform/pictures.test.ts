import { resizePicture } from './pictures'

jest.mock('expo-file-system', () => ({
  File: function File(uri: string) {
    return { name: 'copy', size: 1, type: uri.endsWith('/7') ? 'image/png' : 'image/jpeg' }
  },
}))

const mockSave = jest.fn(async (_options: object) => ({ uri: 'file:///copy', width: 1, height: 1 }))
jest.mock('expo-image-manipulator', () => {
  const image = { width: 2, height: 2, release() {}, saveAsync: (options: object) => mockSave(options) }
  const context = { resize() {}, release() {}, renderAsync: async () => image }
  return { ImageManipulator: { manipulate: () => context }, SaveFormat: { JPEG: 'jpeg', PNG: 'png', WEBP: 'webp' } }
})

test.each([
  ['file:///cache/logo.PNG', 'png'],
  ['content://media/external/images/media/7', 'png'],
  ['content://media/external/images/media/8', 'jpeg'],
  ['ph://A1/L0/001', 'jpeg'],
])('the copy of %s is a %s', async (uri, format) => {
  await resizePicture(uri, { width: 1, height: 1 })
  expect(mockSave).toHaveBeenLastCalledWith({ compress: 1, format })
})
