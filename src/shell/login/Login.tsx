import { useEffect } from 'react'
import { Waiting } from '@/components/page/Waiting'
import { useJpush } from '@/services/push/JpushProvider'
import { emptySession } from '@/store/stores'
import { events } from '@/utils/events'
import { useWorkspace } from '@/workspace/useWorkspace'
import { LoginForm } from './LoginForm'
import { useInside } from './useInside'

/** The login page of a workspace. */
export default function Login() {
  const { session } = useWorkspace()
  const { environmentTag, loginGivesWay } = session
  const { deleteAlias } = useJpush()
  const road = useInside()

  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page opens
  useEffect(() => {
    deleteAlias()
    emptySession()
    if (loginGivesWay) events.emit('reLanuch')
  }, [])

  if (loginGivesWay) return <Waiting />
  return <LoginForm road={road} environmentTag={environmentTag} codePage="CodeVerify" codeFailure="toast" />
}
