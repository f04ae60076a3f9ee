import { Platform } from 'react-native'
import { requestLocation } from './location'
import { requestStorage, type StorageUse, storagePermissions } from './storagePermission'

const mockRights = { check: jest.fn(), requestMultiple: jest.fn() }
jest.mock('react-native/Libraries/PermissionsAndroid/PermissionsAndroid', () => ({ default: mockRights }))
jest.mock('@react-native-community/geolocation', () => ({}))

const images = 'android.permission.READ_MEDIA_IMAGES'
const some = 'android.permission.READ_MEDIA_VISUAL_USER_SELECTED'
const read = 'android.permission.READ_EXTERNAL_STORAGE'
const write = 'android.permission.WRITE_EXTERNAL_STORAGE'

test.each<[StorageUse, Record<number, string[]>]>([
  ['list photos', { 28: [read], 32: [read], 33: [images], 34: [images, some] }],
  ['save photos', { 28: [write], 29: [], 34: [] }],
  ['read files', { 28: [read], 32: [read], 33: [] }],
  ['save files', { 28: [write], 29: [], 34: [] }],
])('to %s each Android version is asked for what it knows', (use, expected) => {
  for (const [apiLevel, permissions] of Object.entries(expected))
    expect(storagePermissions(use, Number(apiLevel))).toEqual(permissions)
})

test('who has opened some photos can open others each time, who tells the rough place is left alone', async () => {
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(34)
  mockRights.check.mockImplementation(async (right) =>
    [some, 'android.permission.ACCESS_COARSE_LOCATION'].includes(right),
  )
  mockRights.requestMultiple.mockResolvedValue({ [images]: 'denied', [some]: 'granted' })
  expect(await requestStorage('list photos')).toBe(true)
  expect(await requestLocation()).toBe(true)
  expect(mockRights.requestMultiple.mock.calls).toEqual([[[images, some]]])
})
