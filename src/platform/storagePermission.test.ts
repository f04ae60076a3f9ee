import { type StorageUse, storagePermissions } from './storagePermission'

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
