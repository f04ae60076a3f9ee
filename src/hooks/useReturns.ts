import { useState } from 'react'
import { useComeBack } from './useComeBack'
import { useFlush } from './useFlush'
import { useIsInFront } from './useInFront'

/** How often the user has come back to the screen, be it from another one or, as long as it is in front, to the app. */
export function useReturns() {
  const [returnsToApp, setReturnsToApp] = useState(0)
  const isInFront = useIsInFront()
  useComeBack(() => {
    if (isInFront()) setReturnsToApp(returnsToApp + 1)
  })
  return useFlush() + returnsToApp
}
