import { useCallback, useLayoutEffect, useRef } from 'react'

/** A function that keeps its identity for the component's life and always runs the latest one given. */
export function useEvent<Input extends unknown[], Output>(run: (...input: Input) => Output) {
  const latest = useRef(run)
  useLayoutEffect(() => {
    latest.current = run
  })
  return useCallback((...input: Input) => latest.current(...input), [])
}
