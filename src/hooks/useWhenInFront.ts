import { useNavigation } from '@react-navigation/native'
import { useCallback } from 'react'
import { events } from '@/utils/events'

/**
 * Leads on from a screen whose work is done: at once, or when the user returns to it from another that has opened above
 * it. If he has left it himself, only the list that he sees loads anew.
 */
export function useWhenInFront() {
  const navigation = useNavigation()
  return useCallback(
    (leave: () => void) => {
      if (navigation.isFocused()) return leave()
      events.emit('savedLate')
      const unsubscribe = navigation.addListener('focus', () => {
        unsubscribe()
        leave()
      })
    },
    [navigation],
  )
}
