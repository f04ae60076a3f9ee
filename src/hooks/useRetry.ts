import { useEffect } from 'react'

/** How to ask again for each thing that could not be loaded, also where nothing on the screen tells of it. */
const failures = new Set<{ retry: () => unknown }>()

/** What an outage has taken comes back together: with one tap, or when the user returns to the app. */
export function retryAll() {
  for (const retry of new Set([...failures].map((failure) => failure.retry))) retry()
}

/** Lets `retryAll` ask again for as long as something has failed. */
export function useRetry(failed: boolean, retry: () => unknown) {
  useEffect(() => {
    if (!failed) return
    const failure = { retry }
    failures.add(failure)
    return () => void failures.delete(failure)
  }, [failed, retry])
}
