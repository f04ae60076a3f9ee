import { useCallback, useRef } from 'react'
import { useEvent } from './useEvent'

/**
 * For what the platform takes only once. A call that fails may have been carried out all the same, when the answer is
 * lost or another has been quicker: the platform is asked then, and again before the next try.
 */
export function useOnce(isDone: () => Promise<boolean>) {
  const ask = useEvent(isDone)
  const hasFailed = useRef(false)
  return useCallback(
    async (send: () => Promise<unknown>) => {
      if (hasFailed.current && (await ask())) return
      try {
        await send()
      } catch (reason) {
        hasFailed.current = true
        if (!(await ask().catch(() => false))) throw reason
      }
    },
    [ask],
  )
}
