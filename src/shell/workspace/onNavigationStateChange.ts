import type { NavigationState } from '@react-navigation/native'
import { redact } from '@/services/redact'
import { AppTracker } from '@/services/tracking/AppTracker'
import { session } from '@/workspace/session'
import type { Workspace } from '@/workspace/types'
import { leafRoute, shownPage } from './shownPage'

/** Reports each screen that the user comes to see, also one that is seen again. */
export function onNavigationStateChange(workspace: Workspace, state: NavigationState | undefined) {
  if (session[workspace].logsRoutes) console.log('--onNavigationStateChange currentRoute', redact(leafRoute(state)))
  const page = shownPage(state)
  if (page) void AppTracker[workspace].trackScreen(page.name, page.params)
}
