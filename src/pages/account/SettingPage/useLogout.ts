import { useUnderLoading } from '@/components/dialog/useLoadingSign'
import { LONG, useToast } from '@/components/dialog/useToast'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { stores } from '@/store/stores'
import { events } from '@/utils/events'
import { reasonOf, SESSION_OVER } from '@/utils/failures'
import { useWorkspace } from '@/workspace/useWorkspace'

/** Ends the session on the platform, then on this phone. */
export function useLogout() {
  const { id } = useWorkspace()
  const [, requestLogout] = useRequest(useApi().auth.logout)
  const toast = useToast()
  const underLoading = useUnderLoading()

  const currentToken = () => stores[id].getState().accessToken

  return async () => {
    const token = currentToken()
    try {
      await underLoading(requestLogout())
    } catch (error) {
      // A session that is over already needs no end on the platform.
      if (error !== SESSION_OVER) {
        toast(reasonOf(error), LONG, 'error')
        return
      }
    }
    // An answer this late would end the session of the next user.
    if (currentToken() !== token) return
    // Whoever uses the phone next could read the notifications.
    events.emit('clearBadge')
    events.emit('reLanuch')
  }
}
