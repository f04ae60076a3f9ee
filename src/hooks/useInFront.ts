import { NavigationContext } from '@react-navigation/native'
import { use, useCallback, useSyncExternalStore } from 'react'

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
