import { useNavigation } from '@react-navigation/native'
import { useCallback } from 'react'

/**
 * Leads on from a screen whose work is done: at once, or when the user returns to it from another that has opened above
 * it. If he has left it himself, nothing happens.
 */
export function useWhenInFront() {
  const navigation = useNavigation()
  return useCallback(
    (leave: () => void) => {
      if (navigation.isFocused()) return leave()
      const unsubscribe = navigation.addListener('focus', () => {
        unsubscribe()
        leave()
      })
    },
    [navigation],
  )
}
