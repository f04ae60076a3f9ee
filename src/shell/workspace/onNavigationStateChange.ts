import type { NavigationState } from '@react-navigation/native'
import { redact } from '@/services/redact'
import { AppTracker } from '@/services/tracking/AppTracker'
import { session } from '@/workspace/session'
import type { Workspace } from '@/workspace/types'
import { type Leaf, leafRoute, shownPage } from './shownPage'

let inFront: Leaf | undefined

/** Reports each screen that the user comes to see, also one that is seen again. */
export function onNavigationStateChange(workspace: Workspace, state: NavigationState | undefined) {
  const leaf = leafRoute(state)
  if (session[workspace].logsRoutes) console.log('--onNavigationStateChange currentRoute', redact(leaf))
  const page = shownPage(state, inFront)
  inFront = leaf
  if (page) void AppTracker[workspace].trackScreen(page.name, page.params)
}
