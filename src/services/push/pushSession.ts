import { type AliasResult, type PushNotification, push } from '@/platform/push'
import { deletePushAlias, JPUSH_ALIAS_SEQUENCE } from './alias'
import { getJPushInitialConfig } from './config'

/** The service is too busy, or with the alias before. */
const BUSY = [6020, 6022, 6024]

/** Milliseconds until the alias is set again then. */
const BUSY_RETRY = 10_000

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
  let retry: ReturnType<typeof setTimeout> | undefined
  let subscriptions: (() => void)[] = []

  const setConnected = (now: boolean) => {
    connected = now
    onConnected(now)
  }

  const setAlias = () => {
    const id = userId()
    if (id) push.setAlias({ alias: String(id), sequence: JPUSH_ALIAS_SEQUENCE })
  }

  const stopListening = () => {
    round += 1
    clearTimeout(retry)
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
      const endAlias = push.on('alias', ({ code }: AliasResult) => {
        if (code === 6002 || code === 6014) setAlias()
        else if (BUSY.includes(code)) {
          clearTimeout(retry)
          retry = setTimeout(setAlias, BUSY_RETRY)
        } else if (code === 0) endAlias()
      })
      subscriptions = [push.on('connection', hearConnection), endAlias, push.on('notification', hearNotification)]
    },

    deleteAlias() {
      stopListening()
      deletePushAlias()
      setConnected(false)
    },
  }
}
