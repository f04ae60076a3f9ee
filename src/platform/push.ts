import JPush from 'jpush-react-native'
import { DeviceEventEmitter } from 'react-native'
import { askAndroid } from './androidPermission'
import type { PushClient, PushEvents, PushNotification } from './push.types'
import { system } from './system'

export type * from './push.types'

const eventNames = { connection: 'ConnectEvent', alias: 'TagAliasEvent', notification: 'NotificationEvent' }

/** JPush's own removal finds a listener by its source text, which release builds do not keep. */
function listen<Event extends keyof PushEvents>(event: Event, listener: (data: PushEvents[Event]) => void) {
  const subscription = DeviceEventEmitter.addListener(eventNames[event], listener)
  return () => subscription.remove()
}

type HearNotification = (notification: PushNotification) => void

/** Nobody hears of notifications while the screens are being made, or Android has taken them away. */
const hearers = new Set<HearNotification>()

/** Tapped meanwhile: for the next one who hears of them. */
let unheard: PushNotification[] = []

/**
 * Between two users, notifications are for nobody. One that started the app is told of only after the login, but before
 * the new alias is set. At the start of the app, the user of the last time is still there.
 */
let hasUser = true

function tellNotification(notification: PushNotification) {
  if (!hasUser) return
  if (hearers.size === 0 && notification.notificationEventType === 'notificationOpened') unheard.push(notification)
  for (const hear of hearers) hear(notification)
}

listen('notification', tellNotification)

function hearNotifications(hear: HearNotification) {
  hearers.add(hear)
  const waiting = unheard
  unheard = []
  // Not before the screens that begin to listen are drawn.
  setTimeout(() => waiting.forEach(tellNotification))
  return () => void hearers.delete(hear)
}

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
  on: (event, listener) =>
    event === 'notification' ? hearNotifications(listener as HearNotification) : listen(event, listener),
  setAlias(request) {
    hasUser = true
    JPush.setAlias(request)
  },
  deleteAlias(request) {
    hasUser = false
    unheard = []
    JPush.deleteAlias(request)
  },
  setBadge: (request) => JPush.setBadge(request),
  clearAllNotifications: () => JPush.clearAllNotifications(),
}
