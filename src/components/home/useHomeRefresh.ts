import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef, useState } from 'react'

/** Loads a home whenever the user comes to it or pulls it down. `load` settles when the home is up to date. */
export function useHomeRefresh(load: () => Promise<unknown>) {
  const [refreshing, setRefreshing] = useState(false)
  const newest = useRef(0)

  const refresh = useCallback(() => {
    newest.current += 1
    const own = newest.current
    const finish = () => {
      if (own === newest.current) setRefreshing(false)
    }
    setRefreshing(true)
    load().then(finish, (error) => {
      console.log('Home not refreshed:', error)
      finish()
    })
  }, [load])
  useFocusEffect(refresh)

  return { refreshing, refresh }
}
