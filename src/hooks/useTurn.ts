import { useEffect, useState, useSyncExternalStore } from 'react'
import { useInFront } from './useInFront'

/** The windows that want to open by themselves, in the order in which they came. */
let line: readonly object[] = []
const listeners = new Set<() => void>()

function change(next: readonly object[]) {
  line = next
  for (const listener of listeners) listener()
}

const subscribe = (listener: () => void) => {
  listeners.add(listener)
  return () => listeners.delete(listener)
}

/**
 * For windows that nobody has asked for: they come one after the other, never over each other. One whose screen is
 * covered holds up no other.
 */
export function useTurn(wanted: boolean): boolean {
  const [own] = useState(() => ({}))
  const inFront = useInFront()
  const waits = wanted && inFront
  useEffect(() => {
    if (!waits) return
    change([...line, own])
    return () => change(line.filter((other) => other !== own))
  }, [waits, own])
  const isFirst = useSyncExternalStore(subscribe, () => line[0] === own)
  return waits && isFirst
}
