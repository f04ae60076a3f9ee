import { cropPicture, resizePicture, WHOLE } from './pictures'

jest.mock('expo-file-system', () => ({
  File: function File(uri: string) {
    return { name: 'copy', size: 1, type: uri.endsWith('/7') ? 'image/png' : 'image/jpeg' }
  },
}))

const mockManipulate = jest.fn()
const mockSave = jest.fn(async (_options: object) => ({ uri: 'file:///copy', width: 1, height: 1 }))
jest.mock('expo-image-manipulator', () => {
  const image = { width: 2, height: 2, release() {}, saveAsync: (options: object) => mockSave(options) }
  const context = { crop: () => context, resize() {}, release() {}, renderAsync: async () => image }
  const manipulate = (...args: unknown[]) => {
    mockManipulate(...args)
    return context
  }
  return { ImageManipulator: { manipulate }, SaveFormat: { JPEG: 'jpeg', PNG: 'png', WEBP: 'webp' } }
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

const part = { left: 0.5, top: 0, width: 0.5, height: 0.25 }
test.each([
  ['for a box', () => resizePicture('a', { width: 960, height: 480 }), { maxWidth: 960, maxHeight: 480 }],
  ['for a part', () => cropPicture('a', part, { width: 300, height: 200 }), { maxWidth: 600, maxHeight: 800 }],
  ['as a whole', () => resizePicture('a', WHOLE), undefined],
  ['to cover a box', () => resizePicture('a', { width: 960, height: 480, mode: 'cover' }), undefined],
])('a picture that is copied %s is unpacked no larger than that takes', async (_, copy, limits) => {
  await copy()
  expect(mockManipulate).toHaveBeenLastCalledWith('a', limits)
})
