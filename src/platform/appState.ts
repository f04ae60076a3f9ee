import { AppState, type AppStateStatus } from 'react-native'

export type { AppStateStatus }

export const appState = {
  current: (): AppStateStatus => AppState.currentState as AppStateStatus,
  /** Calls back with the new state and the one before. Returns the function that ends it. */
  onChange(listener: (state: AppStateStatus, before: AppStateStatus) => void): () => void {
    let before = appState.current()
    const subscription = AppState.addEventListener('change', (state) => {
      const last = before
      before = state
      listener(state, last)
    })
    return () => subscription.remove()
  },
}
