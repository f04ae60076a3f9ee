import { useState } from 'react'
import { useFlush } from './useFlush'
import { useIsInFront } from './useInFront'
import { useOnReturnToApp } from './useOnReturnToApp'

/** How often the user has come back to the screen, be it from another one or, as long as it is in front, to the app. */
export function useReturnCount() {
  const [returnsToApp, setReturnsToApp] = useState(0)
  const isInFront = useIsInFront()
  useOnReturnToApp(() => {
    if (isInFront()) setReturnsToApp(returnsToApp + 1)
  })
  return useFlush() + returnsToApp
}
