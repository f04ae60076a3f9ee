import { useCallback, useState } from 'react'

type Nothing = null | undefined | false | 0 | ''
type Patch<State> = Partial<State> | Nothing

/** A record as state: `merge` lays a patch over it, `replace` sets it outright. */
export function useSetState<State extends object>(initial: State | (() => State)) {
  const [state, replace] = useState(initial)
  const merge = useCallback((patch: Patch<State> | ((current: State) => Patch<State>)) => {
    replace((current) => {
      const change = typeof patch === 'function' ? patch(current) : patch
      return change ? { ...current, ...change } : current
    })
  }, [])
  return [state, merge, replace] as const
}
