import { useEffect, useState, useSyncExternalStore } from 'react'
import { useInFront } from './useInFront'

/** The windows that want to open by themselves, in the order in which they came, and whether their screen is in front. */
const line = new Map<object, boolean>()
const listeners = new Set<() => void>()

function tell() {
  for (const listener of listeners) listener()
}

const subscribe = (listener: () => void) => {
  listeners.add(listener)
  return () => listeners.delete(listener)
}

const first = () => [...line.keys()].find((window) => line.get(window))

/**
 * For windows that nobody has asked for: they come one after the other, never over each other. One whose screen is
 * covered keeps its place, but holds up no other, unless it stands over all screens.
 */
export function useTurn(wanted: boolean, overScreens = false): boolean {
  const [own] = useState(() => ({}))
  const inFront = useInFront() || overScreens
  useEffect(() => {
    if (!wanted) return
    return () => {
      line.delete(own)
      tell()
    }
  }, [wanted, own])
  useEffect(() => {
    if (!wanted) return
    line.set(own, inFront)
    tell()
  }, [wanted, inFront, own])
  const isFirst = useSyncExternalStore(subscribe, () => first() === own)
  return wanted && isFirst
}
