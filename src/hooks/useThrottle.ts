import { type DependencyList, useCallback, useRef } from 'react'
import { useEvent } from './useEvent'

/** Runs the latest function at once and ignores further calls until the delay is over: a button cannot send twice. */
export function useThrottle<Input extends unknown[]>(
  run: (...input: Input) => void,
  delay: number,
  dependencies: DependencyList = [],
) {
  const resting = useRef(false)
  const start = useEvent((...input: Input) => {
    if (resting.current) return
    resting.current = true
    setTimeout(() => {
      resting.current = false
    }, delay)
    run(...input)
  })
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller decides when the function gets a new identity.
  return useCallback((...input: Input) => start(...input), dependencies)
}
