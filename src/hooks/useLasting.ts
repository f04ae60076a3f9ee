import { useState } from 'react'

/** The latest value that there was: a screen keeps what it shows while the next is on its way. */
export function useLasting<Value>(value: Value | undefined) {
  const [last, setLast] = useState(value)
  if (value !== undefined && value !== last) setLast(value)
  return value ?? last
}
