import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useRef, useState } from 'react'
import { events } from '@/utils/events'
import { useIsInFront } from './useInFront'

/**
 * How often the user has come back to the screen: as a list's `refreshTrigger` it loads the list anew each time. What he
 * sent before may have been taken only after that, which counts, too.
 */
export function useFlush() {
  const [returns, setReturns] = useState(0)
  const opened = useRef(false)
  const isInFront = useIsInFront()
  const count = useCallback(() => setReturns((before) => before + 1), [])
  useFocusEffect(
    useCallback(() => {
      if (opened.current) count()
      opened.current = true
    }, [count]),
  )
  // A covered screen counts it with the user's return.
  useEffect(() => events.on('savedLate', () => void (isInFront() && count())), [isInFront, count])
  return returns
}
