import { type DependencyList, useCallback, useEffect, useRef } from 'react'
import { useEvent } from './useEvent'

type Timer = ReturnType<typeof setTimeout>

/** Runs the latest function once its calls have paused; never after the component has gone. */
export function useDebounce<Input extends unknown[]>(
  run: (...input: Input) => void,
  delay: number,
  dependencies: DependencyList = [],
) {
  const timer = useRef<Timer>(undefined)
  const runLatest = useEvent(run)
  const start = useEvent((...input: Input) => {
    clearTimeout(timer.current)
    timer.current = setTimeout(() => runLatest(...input), delay)
  })
  useEffect(() => () => clearTimeout(timer.current), [])
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller decides when the function gets a new identity.
  return useCallback((...input: Input) => start(...input), dependencies)
}
