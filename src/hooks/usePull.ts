import { useState } from 'react'
import { useEvent } from './useEvent'

/** For a page that is pulled down: `load` resolves when everything on it has been asked for anew. */
export function usePull(load: () => Promise<unknown>) {
  const [refreshing, setRefreshing] = useState(false)
  const onRefresh = useEvent(async () => {
    setRefreshing(true)
    await load()
    setRefreshing(false)
  })
  return { refreshing, onRefresh }
}
