import { push } from '@/platform/push'

/** Takes the number from the app's icon and the app's notifications from the tray. */
export function clearBadge() {
  push.setBadge({ badge: 0, appBadge: 0 })
  push.clearAllNotifications()
}
