import type { NavigationAction, NavigationState, Router } from '@react-navigation/native'
import { RESULT } from '@/hooks/useBackDataCallback'
import { isOtherSubject, namesSubject } from './subject'

interface Destination {
  name?: string
  params?: object
  merge?: boolean
  pop?: boolean
}

/** What a screen is, as far as the way to it goes. */
export interface ReturnRules {
  /**
   * The params that tell what it is about, such as a station. Opened for another one while it is still open below, it
   * forgets all that it had of the first.
   */
  subject?: readonly string[]
  /** The user writes something here that is not saved yet: nothing that is opened elsewhere closes it. */
  isForm?: boolean
  /** It shows or picks something for the screen that opens it: each gets one of its own. */
  isHelper?: boolean
  /** It stands in the tab frame, too, which shows it unless that would close a form. */
  isTab?: boolean
}

/**
 * What `navigate(name, params)` does in this app: where the screen is open already, those above it close and it gets
 * the params on top of the ones that it has. Params for another subject replace them, and so do none at all. Where that
 * would close a form or a tab above one, or begin a form anew, the screen opens once more, on top; so does a helper for
 * another screen. A form that is found again keeps what it was opened with: only picks are news to it.
 */
export const returnByName =
  (screens: readonly (ReturnRules & { name: string })[] = []) =>
  <State extends NavigationState, Action extends NavigationAction>(
    router: Router<State, Action>,
  ): Partial<Router<State, Action>> => {
    const rules = new Map(screens.map((screen) => [screen.name, screen]))
    const mustStay = (routes: State['routes']) =>
      routes.some(({ name }) => rules.get(name)?.isForm || rules.get(name)?.isTab)
    return {
      getStateForAction(state, action, options) {
        if (action.type !== 'NAVIGATE') return router.getStateForAction(state, action, options)
        const { name = '', params, merge, pop = true, ...destination } = action.payload as Destination
        const { subject = [], isForm, isHelper, isTab } = rules.get(name) ?? {}
        // The frame takes it, and closes all above itself.
        if (isTab && !mustStay(state.routes)) return null

        const index = state.routes.findLastIndex((route) => route.name === name)
        const open = state.routes[index]
        const isOther = isOtherSubject(subject, open?.params, params)
        const replaced = open ? state.routes.slice(isOther ? index : index + 1) : []
        const servesAnother = isHelper && replaced.length > 0 && !(params && RESULT in params)
        if (servesAnother || mustStay(replaced)) {
          return router.getStateForAction(state, { ...action, type: 'PUSH', payload: { name, params } }, options)
        }
        const isFoundAgain = open && isForm && (!params || namesSubject(subject, params))
        const change = isFoundAgain ? { merge: true } : { params, merge: merge ?? (params !== undefined && !isOther) }
        return router.getStateForAction(
          state,
          { ...action, payload: { ...destination, name, pop, ...change } },
          options,
        )
      },
    }
  }
