import { useEffect } from 'react'
import { appState } from '@/platform/appState'
import { useEvent } from './useEvent'

/** Calls back whenever the user returns to the app. A look at the phone's notices is no absence. */
export function useOnReturnToApp(onReturn: () => void) {
  const comeBack = useEvent(onReturn)
  useEffect(
    () =>
      appState.onChange((state, before) => {
        if (state === 'active' && before === 'background') comeBack()
      }),
    [comeBack],
  )
}
