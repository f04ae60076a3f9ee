import { useCallback, useRef } from 'react'
import { isUnanswered } from '@/utils/failures'
import { useEvent } from './useEvent'

/**
 * For what the platform takes only once. A call that fails may have been carried out all the same, when the answer is
 * lost or another has been quicker: the platform is asked then, and after a lost answer again before the next try. What
 * `findOutcome` finds takes the place of the answer.
 *
 *     const confirmOnce = useOnce(async () => (await getBill({ id })).data?.isConfirmed)
 *     await confirmOnce(() => confirm({ id }))
 */
export function useOnce<Outcome>(findOutcome: () => Promise<Outcome>) {
  const find = useEvent(findOutcome)
  const mayBeDone = useRef(false)
  return useCallback(
    async <Answer>(send: () => Promise<Answer>): Promise<Answer | NonNullable<Outcome>> => {
      const known = mayBeDone.current && (await find())
      mayBeDone.current = false
      if (known) return known
      try {
        return await send()
      } catch (reason) {
        const outcome = await find().catch(() => undefined)
        if (outcome) return outcome
        mayBeDone.current = isUnanswered(reason)
        throw reason
      }
    },
    [find],
  )
}
