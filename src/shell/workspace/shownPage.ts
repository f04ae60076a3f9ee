import type { NavigationState, PartialState } from '@react-navigation/native'
import { BLACK_LIST } from '@/utils/constants'

type State = NavigationState | PartialState<NavigationState>

/** Tabs of one screen whose routes count as visits to that screen. */
const PROJECT_PERIODS = ['declaring', 'building', 'netting', 'delivering']

/** The route that the user sees: the innermost of those in focus. */
export function leafRoute(state: State | undefined): { name: string; params?: object } | undefined {
  const route = state?.routes[state.index ?? state.routes.length - 1]
  return route?.state ? leafRoute(route.state) : route
}

/** The visit that a change of navigation reports, if it is one. */
export function shownPage(state: State | undefined) {
  const leaf = leafRoute(state)
  if (!leaf) return
  const name = PROJECT_PERIODS.includes(leaf.name) ? 'ProjProgress' : leaf.name
  const params = leaf.params as Record<string, unknown> | undefined
  // The page clears its own params after each step, which is no visit.
  if (name === 'StationBuildCycle' && params?.triggeredInPage) return
  if (BLACK_LIST.includes(name)) return
  return { name, params }
}
