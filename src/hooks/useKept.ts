import { useState } from 'react'

/** The latest value that there was: one that is missing takes nothing away. */
export function useKept<T>(value: T | null | undefined): T | undefined {
  const [kept, keep] = useState(value)
  if (value != null && value !== kept) keep(value)
  return value ?? kept ?? undefined
}
