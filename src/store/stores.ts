import { applyMiddleware, legacy_createStore as createStore, type Middleware, type Store } from 'redux'
import { CURRENT_PRODUCT_VERSION } from '@/utils/constants'
import type { PerWorkspace, Workspace } from '@/workspace/types'
import { type AppAction, editionFieldOf, sliceOf } from './actions'
import { appStorage } from './appStorage'
import { initialState, type StoreState } from './state'

export type { StoreState }

const has = <Table extends object>(table: Table, key: PropertyKey): key is keyof Table => key in table

/** Actions for a part of the state that a workspace lacks change nothing in it. */
const reducerOf =
  (workspace: Workspace) =>
  (state: StoreState = initialState[workspace], { type, data }: AppAction): StoreState => {
    if (type === 'emptySession') return { ...initialState[workspace], navigationRef: state.navigationRef }
    if (has(sliceOf, type) && sliceOf[type] in state) return { ...state, [sliceOf[type]]: data }
    if (has(editionFieldOf, type) && state.tavioKestleVersion)
      return { ...state, tavioKestleVersion: { ...state.tavioKestleVersion, [editionFieldOf[type]]: data } }
    return state
  }

/** The next start of the app shows the product app of this one. */
const rememberProductApp: Middleware = () => (next) => (action) => {
  const { type, data } = action as AppAction
  if (type === 'updateCurrentTavioKestleVersion')
    appStorage
      .save({ key: CURRENT_PRODUCT_VERSION, data })
      .catch((error) => console.warn('Product app not saved', error))
  return next(action)
}

export const stores: PerWorkspace<Store<StoreState, AppAction>> = {
  '3.0': createStore(reducerOf('3.0'), applyMiddleware(rememberProductApp)),
  '2.0': createStore(reducerOf('2.0')),
}

/** Nothing of a former user may survive the next login, whichever workspace it opens. */
export function emptySession() {
  stores['3.0'].dispatch({ type: 'emptySession' })
  stores['2.0'].dispatch({ type: 'emptySession' })
}
