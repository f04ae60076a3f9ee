import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef, useState } from 'react'
import { useEventCount } from './useEventCount'

/**
 * How often the user has come back to the screen: as a list's `refreshTrigger` it loads the list anew each time. What he
 * sent before may have been taken only after that, which counts, too.
 */
export function useFlush() {
  const [returns, setReturns] = useState(0)
  const opened = useRef(false)
  useFocusEffect(
    useCallback(() => {
      if (opened.current) setReturns((before) => before + 1)
      opened.current = true
    }, []),
  )
  return returns + useEventCount('savedLate')
}
