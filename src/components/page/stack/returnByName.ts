import type { NavigationAction, NavigationState, Router } from '@react-navigation/native'

/**
 * What `navigate(name, params)` does in this app: where the screen is open already, those above it close and it gets
 * the params on top of the ones that it has.
 */
export const returnByName = <State extends NavigationState, Action extends NavigationAction>(
  router: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction(state, action, options) {
    if (action.type !== 'NAVIGATE') return router.getStateForAction(state, action, options)
    const { merge = true, pop = true, ...destination } = action.payload as { merge?: boolean; pop?: boolean }
    return router.getStateForAction(state, { ...action, payload: { ...destination, merge, pop } }, options)
  },
})
