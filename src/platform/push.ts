import JPush from 'jpush-react-native'
import { DeviceEventEmitter } from 'react-native'
import { askAndroid } from './androidPermission'
import type { PushClient, PushEvents, PushNotification } from './push.types'
import { storage } from './storage'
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

/** At the start of the app, the user of the last time is still there. One that has to log in sets the alias anew. */
let hasUser = true

/** Tapped while nobody is logged in or hears of it. */
let unheard: PushNotification | undefined

function tellNotification(notification: PushNotification) {
  if (hasUser && hearers.size > 0) for (const hear of hearers) hear(notification)
  else if (notification.notificationEventType === 'notificationOpened') unheard = notification
}

listen('notification', tellNotification)

/** Not before the screens that begin to listen are drawn. */
const tellUnheard = () =>
  setTimeout(() => {
    const waiting = unheard
    unheard = undefined
    if (waiting) tellNotification(waiting)
  })

function hearNotifications(hear: HearNotification) {
  hearers.add(hear)
  tellUnheard()
  return () => void hearers.delete(hear)
}

const LAST_ALIAS = 'pushAlias'

/** Whose notifications this phone got last, also before the app was ended. */
let lastAlias: string | null = null
storage.getItem(LAST_ALIAS).then(
  (alias) => {
    lastAlias ??= alias
  },
  (error) => console.warn('The last user of notifications is unknown:', error),
)

/** Whoever had to log in again still wants the alarm that he has tapped. It is for nobody else. */
function welcome(alias: string) {
  const isSame = alias === lastAlias
  if (!isSame) {
    lastAlias = alias
    storage.setItem(LAST_ALIAS, alias).catch((error) => console.warn('The user of notifications is not stored:', error))
  }
  if (hasUser) return
  hasUser = true
  if (!isSame) unheard = undefined
  tellUnheard()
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
    welcome(request.alias)
    JPush.setAlias(request)
  },
  deleteAlias(request) {
    hasUser = false
    JPush.deleteAlias(request)
  },
  setBadge: (request) => JPush.setBadge(request),
  // On iOS, JPush does nothing by the first name, and removes all notifications by that of the local ones.
  clearAllNotifications: () => (system() === 'ios' ? JPush.clearLocalNotifications() : JPush.clearAllNotifications()),
}
