import JPush from 'jpush-react-native'
import { DeviceEventEmitter } from 'react-native'
import { askAndroid } from './androidPermission'
import type { PushClient } from './push.types'
import { system } from './system'

export type * from './push.types'

const eventNames = { connection: 'ConnectEvent', alias: 'TagAliasEvent', notification: 'NotificationEvent' }

let asked = false

/**
 * Since Android 13 an app shows no notification before the user has agreed to it. The service is initialised again
 * after every lost connection: whoever has refused is left in peace until the next start.
 */
function askForNotifications() {
  if (asked) return
  asked = true
  askAndroid((apiLevel) => (apiLevel >= 33 ? ['android.permission.POST_NOTIFICATIONS'] : [])).catch((error) =>
    console.warn('The permission for notifications cannot be asked for:', error),
  )
}

export const push: PushClient = {
  setLoggerEnable: (enable) => JPush.setLoggerEnable(enable),
  init(config) {
    // Android would hang up as soon as the app is in the background, and no alarm would arrive; iOS delivers by itself.
    JPush.setBackgroundEnable(system() === 'android')
    JPush.init(config)
    askForNotifications()
  },
  getRegistrationID: (callback) => JPush.getRegistrationID(callback),
  on(event, listener) {
    // JPush's own removal finds a listener by its source text, which release builds do not keep.
    const subscription = DeviceEventEmitter.addListener(eventNames[event], listener)
    return () => subscription.remove()
  },
  setAlias: (request) => JPush.setAlias(request),
  deleteAlias: (request) => JPush.deleteAlias(request),
  setBadge: (request) => JPush.setBadge(request),
  clearAllNotifications: () => JPush.clearAllNotifications(),
}
