import {
  NavigationContainerRefContext,
  type NavigationState,
  type PartialState,
  useNavigation,
  useRoute,
} from '@react-navigation/native'
import { useContext, useState } from 'react'
import type { ResultCodeState } from '@/utils/constants'
import { RESULT } from './useBackDataCallback'
import { type ScreenName, useNavigate } from './useNavigate'
import { useWhenInFront } from './useWhenInFront'

export interface NavBackResult {
  resultCode: ResultCodeState
  data?: unknown
  [param: string]: unknown
}

type Route = NavigationState['routes'][number] | PartialState<NavigationState>['routes'][number]

/** The screen that a route shows: of the tab frame, the tab in front. */
function shownScreen(route: Route): ScreenName {
  const nested = route.state
  const shown = nested?.routes[nested.index ?? nested.routes.length - 1]
  return shown ? shownScreen(shown) : (route.name as ScreenName)
}

/** Hands the result of a picking screen to the one that opened it with an `actionCode`, and returns there. */
export function useSendDataNavBack(actionCode?: number) {
  const navigation = useNavigation()
  const { key } = useRoute()
  const container = useContext(NavigationContainerRefContext)
  const navigate = useNavigate()
  const whenInFront = useWhenInFront()
  // Made once: results that come back to this screen replace its own code, not where its result goes.
  const [send] = useState(() => (result?: NavBackResult, depth = -1) => {
    if (!navigation.canGoBack()) return
    if (actionCode === undefined && depth === -1) {
      navigation.goBack()
      return
    }
    const routes = container?.getRootState()?.routes ?? []
    // The user may have moved on while the result was on its way: back to the opener, or to a screen above this one.
    const isLeft = !navigation.isFocused()
    if (isLeft && routes.some((route) => route.key === key)) return whenInFront(() => send(result, depth))
    const opener = routes[Math.max(0, routes.length - 1 + (isLeft ? depth + 1 : depth))]
    if (opener) navigate(shownScreen(opener), { ...result, actionCode, [RESULT]: {} })
  })
  return send
}
