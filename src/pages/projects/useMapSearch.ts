import { useCallback, useEffect, useRef, useState } from 'react'
import { useEvent } from '@/hooks/useEvent'
import { isUnanswered } from '@/utils/failures'

/** What the map service finds. A new `find` asks again; until its answer has come, and if none does, the old one stays. */
export function useMapSearch<Found>(
  find: (signal: AbortSignal) => Promise<Found[]>,
  onFailure?: (reason: unknown) => void,
) {
  const [found, setFound] = useState<Found[]>()
  const [failed, setFailed] = useState(false)
  const underWay = useRef<AbortController>(undefined)
  const fail = useEvent((reason: unknown) => {
    setFailed(true)
    if (isUnanswered(reason)) onFailure?.(reason)
    else setFound(undefined)
  })

  const search = useCallback(async () => {
    const call = new AbortController()
    underWay.current?.abort()
    underWay.current = call
    setFailed(false)
    try {
      const answer = await find(call.signal)
      if (!call.signal.aborted) setFound(answer)
    } catch (reason) {
      if (!call.signal.aborted) fail(reason)
    }
  }, [find, fail])
  useEffect(() => {
    void search()
    return () => underWay.current?.abort()
  }, [search])

  return { found, failed, search }
}
