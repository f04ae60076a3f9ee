import { alert } from '@/platform/alert'
import { openAppSettings } from '@/platform/appSettings'
import { type CameraPermission, cameraPermission } from '@/platform/cameraPermission'
import { device } from '@/platform/deviceInfo'
import { LIBRARY_DENIED } from '@/platform/photoLibrary'
import { requestStorage } from '@/platform/storagePermission'
import { system } from '@/platform/system'

/** The calling screen's navigation. */
interface Navigation {
  isFocused(): boolean
  canGoBack(): boolean
  goBack(): void
}

function alertRefusal(title: string, text: string, navigation: Navigation) {
  // The system answers in its own time: who has gone on is not told over another screen.
  if (!navigation.isFocused()) return
  const leave = () => {
    // Meanwhile a notification may have opened another screen, which is none of this one's business.
    if (navigation.isFocused() && navigation.canGoBack()) navigation.goBack()
  }
  const toSettings = () => {
    openAppSettings().catch((error) => console.warn('The settings do not open:', error))
  }
  alert(title, text, [
    { text: '取消', onPress: leave },
    { text: '设置', onPress: toSettings },
  ])
}

/** Asks for the camera where that can still help. Only "authorized" lets it run. */
export async function getCameraPermission(navigation: Navigation): Promise<CameraPermission> {
  let status = await cameraPermission.get()
  const mayAskAgain = status === 'denied' && system() === 'android'
  if (status === 'not-determined' || mayAskAgain) status = await cameraPermission.request()
  if (status === 'denied') {
    const { appName } = device()
    alertRefusal(
      '相机权限未开启',
      `未获得相机权限，会导致无法进行照片拍摄。请前往系统“设置->${appName}”选项中，允许${appName}App访问相机`,
      navigation,
    )
  }
  return status
}

/** True when allowed, false when refused; iOS asks by itself at the first use, so there it answers nothing. */
export async function hasReadWritePermission(
  navigation: Navigation,
  use: 'list photos' | 'save photos' = 'list photos',
): Promise<boolean | undefined> {
  const granted = await requestStorage(use)
  alertRWPermission(granted, navigation)
  return granted
}

export function alertRWPermission(granted: boolean | undefined, navigation: Navigation) {
  if (granted !== false) return
  const { appName } = device()
  alertRefusal(
    '照片权限未开启',
    `${appName} 无法访问您的照片，请前往 系统设置->隐私->照片，授权${appName} 访问您的照片`,
    navigation,
  )
}

/** Logs why the photo library did not serve. True when the user keeps it closed; then they are told how to open it. */
export function reportLibraryFailure(error: unknown, navigation: Navigation): boolean {
  console.log('An unexpected error occured while CameraRoll getting photos of your phone!', error)
  const isDenied = error instanceof Error && 'code' in error && error.code === LIBRARY_DENIED
  if (isDenied) alertRWPermission(false, navigation)
  return isDenied
}
