import { appStorage } from '@/store/appStorage'
import { CURRENT_USER_VERSION } from '@/utils/constants'

async function fetchHome() {
  const workspace = await appStorage.load({ key: CURRENT_USER_VERSION })
  await (workspace === '3.0' ? import('@/pages/home/TabHome/TabHome') : import('@v2/shell/TabHome'))
}

/** Fetches the code on the way to the home all at once: its screens would ask for it one after another. */
export function fetchAhead() {
  const parts = [
    import('./workspace/WorkspaceGate'),
    import('./launch/HHome'),
    import('./tabs/TabsNavigationCenter'),
    fetchHome(),
  ]
  // What fails here is fetched again by the screen that needs it, which can tell the user.
  void Promise.allSettled(parts)
}
