import { NavigationContext } from '@react-navigation/native'
import { use, useCallback, useSyncExternalStore } from 'react'
import { useEvent } from './useEvent'

/** Whether no other screen covers the one around a component. What stands outside of screens is always in front. */
export function useInFront() {
  const navigation = use(NavigationContext)
  const follow = useCallback(
    (hear: () => void) => {
      const ends = navigation ? [navigation.addListener('focus', hear), navigation.addListener('blur', hear)] : []
      return () => {
        for (const end of ends) end()
      }
    },
    [navigation],
  )
  return useSyncExternalStore(follow, () => navigation?.isFocused() ?? true)
}

/**
 * The same as a question, for what ends later. What happens on a screen that is covered by then is no matter of the one
 * in front: no toast, no sign and no step to another screen.
 */
export function useIsInFront() {
  const navigation = use(NavigationContext)
  return useEvent(() => navigation?.isFocused() ?? true)
}
