import { useCallback, useRef } from 'react'
import { isUnanswered } from '@/utils/failures'
import { useEvent } from './useEvent'

const pause = (ms: number) => new Promise<undefined>((resolve) => setTimeout(resolve, ms))

/** So many milliseconds later the user is told of a failure, whether its outcome is known by then or not. */
const PATIENCE = 3000

/**
 * For what the platform takes only once. A call that fails may have been carried out all the same, when the answer is
 * lost or another has been quicker: the platform is asked then, and after a lost answer again before the next try. What
 * `findOutcome` finds takes the place of the answer; it is told whether a call from here may have led to it.
 *
 *     const confirmOnce = useOnce(async () => (await getBill({ id })).data?.isConfirmed)
 *     await confirmOnce(() => confirm({ id }))
 */
export function useOnce<Outcome>(findOutcome: (isOwn: boolean) => Promise<Outcome>) {
  const find = useEvent(findOutcome)
  const mayBeDone = useRef(false)
  return useCallback(
    async <Answer>(send: () => Promise<Answer>): Promise<Answer | NonNullable<Outcome>> => {
      const known = mayBeDone.current && (await find(true))
      mayBeDone.current = false
      if (known) return known
      try {
        return await send()
      } catch (reason) {
        const isLost = isUnanswered(reason)
        const outcome = await Promise.race([find(isLost).catch(() => undefined), pause(PATIENCE)])
        if (outcome) return outcome
        mayBeDone.current = isLost
        throw reason
      }
    },
    [find],
  )
}
