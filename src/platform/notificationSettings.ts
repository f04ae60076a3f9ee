import JPush from 'jpush-react-native'
import { Linking, Platform } from 'react-native'
import { device } from './deviceInfo'

export const notificationSettings = {
  /** Whether the phone shows this app's notifications. */
  check: (): Promise<boolean> =>
    // Android answers with a number, iOS with a boolean.
    new Promise((resolve) => JPush.isNotificationEnabled((enabled) => resolve(Number(enabled) === 1))),

  /** Opens the system's notification settings of this app. */
  async open(): Promise<void> {
    if (Platform.OS === 'ios') await Linking.openSettings()
    else {
      const app = { key: 'android.provider.extra.APP_PACKAGE', value: device().bundleId }
      await Linking.sendIntent('android.settings.APP_NOTIFICATION_SETTINGS', [app])
    }
  },
}
