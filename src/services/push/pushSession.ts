import { type PushNotification, push } from '@/platform/push'
import { deletePushAlias, setPushAlias } from './alias'
import { getJPushInitialConfig } from './config'

interface PushSessionOptions {
  /** The logged-in user's id at this moment. */
  userId(): string | number | undefined
  onConnected(connected: boolean): void
  /** The user has tapped a notification. */
  onOpened(extras: Record<string, unknown>): void
}

/** Push for one user: his id is the alias by which the platform reaches this phone. */
export function createPushSession({ userId, onConnected, onOpened }: PushSessionOptions) {
  let connected = false
  /** Answers to an earlier `init` come too late. */
  let round = 0
  let subscriptions: (() => void)[] = []

  const setConnected = (now: boolean) => {
    connected = now
    onConnected(now)
  }

  const setAlias = () => {
    const id = userId()
    if (id) setPushAlias(id)
  }

  const stopListening = () => {
    connected = false
    round += 1
    for (const end of subscriptions) end()
    subscriptions = []
  }

  const hearConnection = ({ connectEnable }: { connectEnable: boolean }) => {
    setConnected(connectEnable)
    if (connectEnable) setAlias()
    else push.init(getJPushInitialConfig())
  }

  const hearNotification = ({ notificationEventType, extras }: PushNotification) => {
    if (notificationEventType === 'notificationOpened' && extras) onOpened(extras)
  }

  return {
    init() {
      if (connected) return
      stopListening()
      const own = round
      push.setLoggerEnable(true)
      push.init(getJPushInitialConfig())
      push.getRegistrationID(({ registerID }) => {
        if (!registerID || round !== own) return
        setConnected(true)
        setAlias()
      })
      subscriptions = [push.on('connection', hearConnection), push.on('notification', hearNotification)]
    },

    /** For screens that go while their user stays logged in. */
    stopListening,

    deleteAlias() {
      stopListening()
      deletePushAlias()
      setConnected(false)
    },
  }
}
