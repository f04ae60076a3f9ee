import { useState } from 'react'
import { useEvent } from './useEvent'

/** For a page that is pulled down: `load` resolves when everything on it has been asked for anew, with `false` if in vain. */
export function usePull(load: () => Promise<unknown>) {
  const [state, setState] = useState({ refreshing: false, failed: false })
  const onRefresh = useEvent(async () => {
    setState({ refreshing: true, failed: false })
    const outcome = await load()
    setState({ refreshing: false, failed: outcome === false })
  })
  return { ...state, onRefresh }
}
