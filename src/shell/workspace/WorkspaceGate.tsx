import { useEffect, useState } from 'react'
import { Waiting } from '@/components/page/Waiting'
import { environments } from '@/config/environment'
import { useLeaving } from '@/hooks/useLeaving'
import { appStorage } from '@/store/appStorage'
import { CURRENT_API_HOST, CURRENT_SUPPORT_HOST, CURRENT_USER_VERSION } from '@/utils/constants'
import type { Workspace } from '@/workspace/types'
import { checkAhead } from '../launch/sessionAhead'
import { WorkspaceRoot } from './WorkspaceRoot'

const stored = (key: string) => appStorage.load<string>({ key }).catch(() => undefined)

/** The workspace of the stored session. A user of "3.0" has hosts of their own, which are set before any request. */
async function enterWorkspace(): Promise<Workspace> {
  if ((await stored(CURRENT_USER_VERSION)) !== '3.0') return '2.0'
  const [host, supportHost] = await Promise.all([stored(CURRENT_API_HOST), stored(CURRENT_SUPPORT_HOST)])
  if (host) environments['3.0'].host = host
  if (supportHost) environments['3.0'].supportHost = supportHost
  return '3.0'
}

export default function WorkspaceGate() {
  const [workspace, setWorkspace] = useState<Workspace>()

  const leaving = useLeaving()

  useEffect(() => {
    void enterWorkspace().then(async (entered) => {
      await checkAhead(entered, leaving)
      setWorkspace(entered)
    })
  }, [leaving])

  return workspace ? <WorkspaceRoot workspace={workspace} /> : <Waiting />
}
