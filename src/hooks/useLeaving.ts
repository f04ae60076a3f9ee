import { useEffect, useState } from 'react'

/** Aborts when the screen goes, for work whose result concerns nobody then. */
export function useLeaving(): AbortSignal {
  const [leaving] = useState(() => new AbortController())
  useEffect(() => () => leaving.abort(), [leaving])
  return leaving.signal
}
