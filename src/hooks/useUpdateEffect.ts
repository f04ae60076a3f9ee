import { type DependencyList, type EffectCallback, useEffect, useRef } from 'react'

/** An effect that rests on the first render. */
export function useUpdateEffect(effect: EffectCallback, dependencies: DependencyList) {
  const mounted = useRef(false)
  const runOnUpdate = () => {
    if (mounted.current) return effect()
    mounted.current = true
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names them.
  useEffect(runOnUpdate, dependencies)
}
