import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useMemo, useRef, useState } from 'react'
import { events } from '@/utils/events'
import { useIsInFront } from './useInFront'
import type { Renewal } from './useLoad'

/** How often the user has sent something. */
let sent = 0

const OUTDATED = -1

export function noteSent() {
  sent += 1
}

/**
 * Renews a screen whenever its user comes back to it after he has sent something: what it shows may be out of date then.
 * What the platform takes only after that counts, too, and so does the next return where something could not be renewed.
 */
export function useSentMeanwhile(): Renewal {
  const [returns, setReturns] = useState(0)
  const known = useRef(sent)
  const isInFront = useIsInFront()
  const count = useCallback(() => {
    known.current = sent
    setReturns((before) => before + 1)
  }, [])
  useFocusEffect(useCallback(() => void (known.current !== sent && count()), [count]))
  useEffect(() => events.on('savedLate', () => void (isInFront() && count())), [isInFront, count])
  return useMemo(() => {
    const hear = (outcome: Promise<boolean>) =>
      void outcome.then((isRenewed) => {
        if (!isRenewed) known.current = OUTDATED
      })
    return { turn: returns, hear }
  }, [returns])
}
