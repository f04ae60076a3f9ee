import { useEffect, useState } from 'react'
import { environments } from '@/config/environment'
import { askForNetwork } from '@/platform/networkPermission'
import { splash } from '@/platform/splash'
import { deletePushAlias } from '@/services/push/alias'
import { emptySession } from '@/store/stores'
import { takeFarewell } from '../farewell'
import { LoginForm } from './LoginForm'
import { useOutside } from './useOutside'

/** The first page for everybody who is not logged in. */
export function LoginPage() {
  const road = useOutside()
  const [notice] = useState(takeFarewell)

  useEffect(() => {
    splash.hide()
    askForNetwork(environments['2.0'].host)
    // No push provider stands above this page, and nothing of the former user may stay.
    deletePushAlias()
    emptySession()
  }, [])

  return <LoginForm road={road} environmentTag="JSEnv:" codePage="CodeVerifyPage" codeFailure="line" notice={notice} />
}
