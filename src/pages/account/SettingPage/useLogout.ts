import { useNavigation } from '@react-navigation/native'
import { useLoading } from '@/components/dialog/useLoading'
import { LONG, useToast } from '@/components/dialog/useToast'
import { useJpush } from '@/services/push/JpushProvider'
import { leaveSession } from '@/services/session'
import { useApi } from '@/services/useApi'
import { useRequest } from '@/services/useRequest'
import { stores } from '@/store/stores'
import { events } from '@/utils/events'
import { reasonOf } from '@/utils/failures'
import { useWorkspace } from '@/workspace/useWorkspace'

/** Ends the session on the platform, then on this phone. */
export function useLogout() {
  const { id, session } = useWorkspace()
  const [, requestLogout] = useRequest(useApi().auth.logout)
  const { deleteAlias } = useJpush()
  const navigation = useNavigation()
  const [showLoading, closeLoading] = useLoading()
  const toast = useToast()

  const currentToken = () => stores[id].getState().accessToken

  return async () => {
    const token = currentToken()
    showLoading()
    try {
      await requestLogout()
    } catch (error) {
      toast(reasonOf(error), LONG, 'error')
      return
    } finally {
      closeLoading()
    }
    // An answer this late would end the session of the next user.
    if (currentToken() !== token) return
    if (!session.staysAfterLogout) return events.emit('reLanuch')
    void leaveSession(id)
    deleteAlias()
    navigation.reset({ routes: [{ name: 'Login' }] })
  }
}
