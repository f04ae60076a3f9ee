import { useCallback, useEffect, useMemo, useState } from 'react'
import { useInFront } from '@/hooks/useInFront'
import { useLoading } from './useLoading'

/** A loading sign that stands while its screen is in front: under another it goes, and it comes back with the user. */
export function useLoadingSign() {
  const [showLoading, closeLoading] = useLoading()
  const inFront = useInFront()
  const [wanted, setWanted] = useState(false)
  const isShown = wanted && inFront
  useEffect(() => {
    if (!isShown) return
    showLoading()
    return closeLoading
  }, [isShown, showLoading, closeLoading])
  return useMemo(() => ({ show: () => setWanted(true), close: () => setWanted(false) }), [])
}

/** Shows the sign until some work has settled: `await underLoading(call())`. */
export function useUnderLoading() {
  const sign = useLoadingSign()
  return useCallback(
    async <Result>(work: Promise<Result>): Promise<Result> => {
      sign.show()
      try {
        return await work
      } finally {
        sign.close()
      }
    },
    [sign],
  )
}
