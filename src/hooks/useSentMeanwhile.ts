import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useRef, useState } from 'react'
import { events } from '@/utils/events'
import { useIsInFront } from './useInFront'

/** How often the user has sent something. */
let sent = 0

const OUTDATED = -1

export function noteSent() {
  sent += 1
}

/**
 * How often the user has come back to the screen after he had sent something: what it shows may be out of date then. What
 * the platform takes only after that counts, too. The function beside it hears whether the screen is up to date since: if
 * not, the next return counts as well.
 */
export function useSentMeanwhile() {
  const [returns, setReturns] = useState(0)
  const known = useRef(sent)
  const isInFront = useIsInFront()
  const count = useCallback(() => {
    known.current = sent
    setReturns((before) => before + 1)
  }, [])
  useFocusEffect(useCallback(() => void (known.current !== sent && count()), [count]))
  useEffect(() => events.on('savedLate', () => void (isInFront() && count())), [isInFront, count])
  const hearOutcome = useCallback((outcome: Promise<boolean>) => {
    void outcome.then((isRenewed) => {
      if (!isRenewed) known.current = OUTDATED
    })
  }, [])
  return [returns, hearOutcome] as const
}
