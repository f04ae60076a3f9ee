import { useState } from 'react'

/** The latest value that there was: it stays while the next is on its way, and when an answer leaves it out. */
export function useLastKnown<T>(value: T | null | undefined): T | undefined {
  const [kept, keep] = useState(value)
  if (value != null && value !== kept) keep(value)
  return value ?? kept ?? undefined
}
