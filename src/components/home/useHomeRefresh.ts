import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback, useEffect, useRef, useState } from 'react'
import { SHORT, useToast } from '@/components/dialog/useToast'
import { useEvent } from '@/hooks/useEvent'
import { useOnReturnToApp } from '@/hooks/useOnReturnToApp'
import { events } from '@/utils/events'
import { reasonOf } from '@/utils/failures'

/**
 * Loads a home whenever the user comes to it, returns to the app or pulls it down. `load` resolves when the home is up to
 * date; when it rejects, what was there stays, and the user is told.
 */
export function useHomeRefresh(load: () => Promise<unknown>) {
  const navigation = useNavigation()
  const toast = useToast()
  const [refreshing, setRefreshing] = useState(false)
  const [failed, setFailed] = useState(false)
  const newest = useRef(0)

  const refresh = useCallback(async () => {
    newest.current += 1
    const own = newest.current
    setRefreshing(true)
    setFailed(false)
    try {
      await load()
    } catch (error) {
      if (own !== newest.current) return
      setFailed(true)
      // At first each card offers by itself to try again.
      if (own > 1 && navigation.isFocused()) toast(reasonOf(error), SHORT)
    }
    if (own === newest.current) setRefreshing(false)
  }, [load, toast, navigation])
  useFocusEffect(
    useCallback(() => {
      void refresh()
    }, [refresh]),
  )
  const refreshInFront = useEvent(() => {
    if (navigation.isFocused()) void refresh()
  })
  useOnReturnToApp(refreshInFront)
  useEffect(() => events.on('savedLate', refreshInFront), [refreshInFront])

  return { refreshing, failed, refresh }
}
