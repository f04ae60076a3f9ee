import type { NavigationState, PartialState } from '@react-navigation/native'
import { BLACK_LIST } from '@/utils/constants'

type State = NavigationState | PartialState<NavigationState>

/** Tabs of one screen whose routes count as visits to that screen. */
const PROJECT_PERIODS = ['declaring', 'building', 'netting', 'delivering']

export interface Leaf {
  key?: string
  name: string
  params?: object
}

/** The route that the user sees: the innermost of those in focus. */
export function leafRoute(state: State | undefined): Leaf | undefined {
  const route = state?.routes[state.index ?? state.routes.length - 1]
  return route?.state ? leafRoute(route.state) : route
}

const paramsOf = ({ params = {} }: Leaf) => Object.entries(params).filter(([, value]) => value !== undefined)

/** Whether a screen has only let go of params, such as the tab that it was opened with. */
function forgets(before: Leaf, now: Leaf) {
  const given = new Map(paramsOf(before))
  const left = paramsOf(now)
  return before.key === now.key && left.length < given.size && left.every(([name, value]) => given.get(name) === value)
}

/** The visit that a change of navigation reports, if it is one. `before` was in front until then. */
export function shownPage(state: State | undefined, before?: Leaf) {
  const leaf = leafRoute(state)
  if (!leaf || (before && forgets(before, leaf))) return
  const name = PROJECT_PERIODS.includes(leaf.name) ? 'ProjProgress' : leaf.name
  const params = leaf.params as Record<string, unknown> | undefined
  // The page clears its own params after each step, which is no visit.
  if (name === 'StationBuildCycle' && params?.triggeredInPage) return
  if (BLACK_LIST.includes(name)) return
  return { name, params }
}
