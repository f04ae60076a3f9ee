import { useEffect, useState } from 'react'

/** Milliseconds that an explanation stays. */
const STAY = 2000

/** Something that hides by itself. Shown once more, it stays for its whole time again. */
export function useBriefly() {
  const [showings, setShowings] = useState(0)
  useEffect(() => {
    if (showings === 0) return
    const timer = setTimeout(setShowings, STAY, 0)
    return () => clearTimeout(timer)
  }, [showings])
  return [showings > 0, () => setShowings((before) => before + 1)] as const
}
