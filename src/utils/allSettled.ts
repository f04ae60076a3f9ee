import { CANCELED } from './failures'

/** Waits for all, however one of them ends, and then rejects for the first that failed. */
export async function allSettled(works: readonly unknown[]): Promise<void> {
  for (const outcome of await Promise.allSettled(works))
    if (outcome.status === 'rejected' && outcome.reason !== CANCELED) throw outcome.reason
}
