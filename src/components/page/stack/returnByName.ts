import type { NavigationAction, NavigationState, Router } from '@react-navigation/native'
import { isOtherSubject } from './subject'

interface Destination {
  name?: string
  params?: object
  merge?: boolean
  pop?: boolean
}

/** The params by which each screen tells what it is about. */
type Subjects = Record<string, readonly string[] | undefined>

/**
 * What `navigate(name, params)` does in this app: where the screen is open already, those above it close and it gets
 * the params on top of the ones that it has. Params for another subject replace them, and so do none at all. Where that
 * would close one of the `forms`, or begin it anew, the screen opens once more, on top.
 */
export const returnByName =
  (subjects: Subjects = {}, forms: readonly string[] = []) =>
  <State extends NavigationState, Action extends NavigationAction>(
    router: Router<State, Action>,
  ): Partial<Router<State, Action>> => ({
    getStateForAction(state, action, options) {
      if (action.type !== 'NAVIGATE') return router.getStateForAction(state, action, options)
      const { name = '', params, merge, pop = true, ...destination } = action.payload as Destination
      const index = state.routes.findLastIndex((route) => route.name === name)
      const open = state.routes[index]
      const isOther = isOtherSubject(subjects[name] ?? [], open?.params, params)
      const replaced = open ? state.routes.slice(isOther ? index : index + 1) : []
      if (replaced.some((route) => forms.includes(route.name))) {
        return router.getStateForAction(state, { ...action, type: 'PUSH', payload: { name, params } }, options)
      }
      const keeps = merge ?? (params !== undefined && !isOther)
      const payload = { ...destination, name, params, merge: keeps, pop }
      return router.getStateForAction(state, { ...action, payload }, options)
    },
  })
