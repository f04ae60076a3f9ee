import { useEffect, useRef } from 'react'

const DOUBLE_TAP_MS = 350

/** Tells of a tap whether it is the second of a double one on what has just brought this up. */
export function useSecondTap(shown: unknown): () => boolean {
  const shownAt = useRef(0)
  // biome-ignore lint/correctness/useExhaustiveDependencies: counts from each change
  useEffect(() => {
    shownAt.current = Date.now()
  }, [shown])
  return () => Date.now() - shownAt.current <= DOUBLE_TAP_MS
}
