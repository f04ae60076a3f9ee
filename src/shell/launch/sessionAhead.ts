import { navigationRefAction } from '@/store/actions'
import { appStorage } from '@/store/appStorage'
import { stores } from '@/store/stores'
import { AGREE_PRIVACY_POLICY } from '@/utils/constants'
import type { Workspace } from '@/workspace/types'
import { checkSession } from './checkSession'

let begun: ReturnType<typeof checkSession> | undefined

/** Begins to check the session of who has consented: the platform answers while the workspace is being put up. */
export async function checkAhead(workspace: Workspace, signal: AbortSignal) {
  const hasConsent = await appStorage.load({ key: AGREE_PRIVACY_POLICY }).then(
    () => true,
    () => false,
  )
  // The screen that the platform is asked for, until there is a container to name it.
  stores[workspace].dispatch(navigationRefAction({ getCurrentRoute: () => ({ name: 'HHome' }) }))
  begun = hasConsent ? checkSession(workspace, signal) : undefined
}

/** The check that is under way, once. */
export function takeCheck() {
  const own = begun
  begun = undefined
  return own
}
