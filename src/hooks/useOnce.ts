import { useCallback, useRef } from 'react'
import { isUnanswered } from '@/utils/failures'
import { useEvent } from './useEvent'

const pause = (ms: number) => new Promise<undefined>((resolve) => setTimeout(resolve, ms))

/** So many milliseconds later the user is told of a failure, whether its outcome is known by then or not. */
const PATIENCE = 3000

/**
 * For what the platform takes only once. A call whose answer is lost may have been carried out all the same: the platform
 * is asked then, and again before the next try. What `findOutcome` finds takes the place of the answer. A refusal stays
 * one, in the platform's own words, unless an answer to an earlier try is still missing: that try may be its reason.
 * `isLost` tells which failures leave it open; a call that adds something does so with `UNCERTAIN` alone.
 *
 *     const confirmOnce = useOnce(async () => (await getBill({ id })).data?.isConfirmed)
 *     await confirmOnce(() => confirm({ id }))
 */
export function useOnce<Outcome>(findOutcome: () => Promise<Outcome>, isLost = isUnanswered) {
  const find = useEvent(findOutcome)
  const mayBeDone = useRef(false)
  return useCallback(
    async <Answer>(send: () => Promise<Answer>): Promise<Answer | NonNullable<Outcome>> => {
      const known = mayBeDone.current && (await find())
      if (known) {
        mayBeDone.current = false
        return known
      }
      try {
        const answer = await send()
        mayBeDone.current = false
        return answer
      } catch (reason) {
        mayBeDone.current ||= isLost(reason)
        if (!mayBeDone.current) throw reason
        const outcome = await Promise.race([find().catch(() => undefined), pause(PATIENCE)])
        if (!outcome) throw reason
        mayBeDone.current = false
        return outcome
      }
    },
    [find, isLost],
  )
}
