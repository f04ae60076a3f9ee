import { push } from '@/platform/push'

/** The number that the push service hands back with the result of an alias operation. */
const JPUSH_ALIAS_SEQUENCE = 0

/** The service has not answered in time. */
const UNANSWERED = [6002, 6014]

/** The service is too busy, or with the alias before. */
const BUSY = [6020, 6022, 6024]

/** Milliseconds until it is told again then. */
const RETRY = 10_000

let stop = () => {}

/** Tells the service whose notifications this phone gets, until it has understood: no screen needs to stand for that. */
function tell(alias: string) {
  let retry: ReturnType<typeof setTimeout> | undefined
  const send = () => {
    if (alias) push.setAlias({ alias, sequence: JPUSH_ALIAS_SEQUENCE })
    else push.deleteAlias({ sequence: JPUSH_ALIAS_SEQUENCE })
  }
  const stopListening = push.on('alias', (result) => {
    if (result.code === 0 && (result.alias || '') === alias) stop()
    else if (alias && UNANSWERED.includes(result.code)) send()
    // Where nobody has logged in yet, the service does not run and may refuse without delay.
    else if ([...UNANSWERED, ...BUSY].includes(result.code)) {
      clearTimeout(retry)
      retry = setTimeout(send, RETRY)
    }
  })
  stop()
  stop = () => {
    clearTimeout(retry)
    stopListening()
  }
  send()
}

/** The platform reaches this phone by its user's id. */
export const setPushAlias = (userId: string | number) => tell(String(userId))

/** This phone no longer gets anybody's notifications. */
export const deletePushAlias = () => tell('')
