import { useEffect, useState, useSyncExternalStore } from 'react'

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

/** For windows that nobody has asked for: they come one after the other, never over each other. */
export function useTurn(wanted: boolean): boolean {
  const [own] = useState(() => ({}))
  useEffect(() => {
    if (!wanted) return
    change([...line, own])
    return () => change(line.filter((other) => other !== own))
  }, [wanted, own])
  const isFirst = useSyncExternalStore(subscribe, () => line[0] === own)
  return wanted && isFirst
}
