import { useEffect } from 'react'

/** How to ask again for each thing that could not be loaded, also where nothing on the screen tells of it. */
const failures = new Set<{ retry: () => unknown; retryQuietly?: () => unknown }>()

/** What an outage has taken comes back together, with one tap. */
export function retryAll() {
  for (const retry of new Set([...failures].map((failure) => failure.retry))) retry()
}

/** The same when the user returns to the app: nothing is said about what fails again. */
export function retryAllQuietly() {
  for (const { retryQuietly } of [...failures]) retryQuietly?.()
}

/** Lets all retries include this one for as long as it has failed. */
export function useRetry(failed: boolean, retry: () => unknown, retryQuietly?: () => unknown) {
  useEffect(() => {
    if (!failed) return
    const failure = { retry, retryQuietly }
    failures.add(failure)
    return () => void failures.delete(failure)
  }, [failed, retry, retryQuietly])
}
