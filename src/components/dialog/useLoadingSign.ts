import { useCallback, useEffect, useMemo, useRef, useState } from 'react'
import { useInFront } from '@/hooks/useInFront'
import { showSign } from './toast/hosts'

/** A loading sign that stands while its screen is in front: under another it goes, and it comes back with the user. */
export function useLoadingSign() {
  const inFront = useInFront()
  /** Counts what asked for it: each shows it anew to a user who has tapped it away. */
  const [turn, setTurn] = useState(0)
  useEffect(() => {
    if (turn > 0 && inFront) return showSign()
  }, [turn, inFront])
  return useMemo(() => ({ show: () => setTurn((last) => last + 1), close: () => setTurn(0) }), [])
}

/** Shows the sign until some work has settled, and all that has joined it: `await underLoading(call())`. */
export function useUnderLoading() {
  const sign = useLoadingSign()
  const underWay = useRef(0)
  return useCallback(
    async <Result>(work: Promise<Result>): Promise<Result> => {
      underWay.current++
      sign.show()
      try {
        return await work
      } finally {
        underWay.current--
        if (underWay.current === 0) sign.close()
      }
    },
    [sign],
  )
}
