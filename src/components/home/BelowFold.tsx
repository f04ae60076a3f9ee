import { type ReactNode, useEffect, useState } from 'react'

/** Milliseconds in which the upper part of a home gets its figures and its chart. */
const UPPER_PART = 500

/** The cards of a home that nobody sees without scrolling: drawn with the others, they would hold these up. */
export function BelowFold({ children }: { children: ReactNode }) {
  const [due, setDue] = useState(false)
  useEffect(() => {
    const timer = setTimeout(setDue, UPPER_PART, true)
    return () => clearTimeout(timer)
  }, [])
  return due && children
}
