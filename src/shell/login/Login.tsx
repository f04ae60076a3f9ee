import { useEffect } from 'react'
import { useJpush } from '@/services/push/JpushProvider'
import { emptySession, stores } from '@/store/stores'
import { events } from '@/utils/events'
import { useWorkspace } from '@/workspace/useWorkspace'
import { LoginForm } from './LoginForm'
import { useInside } from './useInside'

/** The login page of a workspace. */
export default function Login() {
  const { id, session } = useWorkspace()
  const { environmentTag, loginGivesWayAfter } = session
  const { deleteAlias } = useJpush()
  const road = useInside()

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page opens
  useEffect(() => {
    deleteAlias()
    emptySession()
  }, [])

  useEffect(() => {
    if (loginGivesWayAfter === undefined) return
    const timer = setTimeout(() => {
      const somebodyLoggedIn = stores[id].getState().accessToken !== ''
      if (!somebodyLoggedIn) events.emit('reLanuch')
    }, loginGivesWayAfter)
    return () => clearTimeout(timer)
  }, [id, loginGivesWayAfter])

  return <LoginForm road={road} environmentTag={environmentTag} codePage="CodeVerify" codeFailure="toast" />
}
