import type { Permission, Rationale } from 'react-native'
import { askAndroid } from './androidPermission'

/** What the app wants to do with the phone's shared storage. */
export type StorageUse = 'list photos' | 'save photos' | 'read files' | 'save files'

export function storagePermissions(use: StorageUse, apiLevel: number): Permission[] {
  switch (use) {
    case 'list photos':
      // Since Android 14 the user may open only some of the photos.
      if (apiLevel >= 34) {
        return ['android.permission.READ_MEDIA_IMAGES', 'android.permission.READ_MEDIA_VISUAL_USER_SELECTED']
      }
      return [apiLevel >= 33 ? 'android.permission.READ_MEDIA_IMAGES' : 'android.permission.READ_EXTERNAL_STORAGE']
    case 'read files':
      return apiLevel >= 33 ? [] : ['android.permission.READ_EXTERNAL_STORAGE']
    default:
      return apiLevel >= 29 ? [] : ['android.permission.WRITE_EXTERNAL_STORAGE']
  }
}

/** True when allowed, false when refused; iOS asks by itself at the first use, so there it answers nothing. */
export const requestStorage = (use: StorageUse, rationale?: Rationale): Promise<boolean | undefined> =>
  askAndroid((apiLevel) => storagePermissions(use, apiLevel), {
    rationale,
    // The system then offers to open other photos, too.
    untilFirst: use === 'list photos',
  })
