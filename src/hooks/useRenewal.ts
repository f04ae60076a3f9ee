import { use, useMemo, useRef, useState } from 'react'
import { useEvent } from './useEvent'
import { RefreshContext } from './useLoad'
import { useUpdateEffect } from './useUpdateEffect'

/**
 * For a page that is pulled: `renew(load)` loads its own record and all that is loaded below the context. It answers
 * whether everything has come.
 *
 *     const [renewal, renew] = useRenewal()
 *     const pull = usePull(() => renew(load))
 *     <RefreshContext value={renewal}>…</RefreshContext>
 */
export function useRenewal() {
  const around = use(RefreshContext)
  const [renewals, setRenewals] = useState(0)
  const outcomes = useRef<Promise<boolean>[]>([])
  const waiting = useRef<(() => void)[]>([])
  const hear = useEvent((outcome: Promise<boolean>) => {
    outcomes.current.push(outcome)
    around.hear(outcome)
  })
  // Runs after the effects of all that lies below, which has been asked for by then.
  useUpdateEffect(() => {
    for (const goOn of waiting.current.splice(0)) goOn()
  }, [renewals])
  const renew = useEvent(async (load: () => Promise<boolean>) => {
    outcomes.current = []
    const begun = new Promise<void>((resolve) => waiting.current.push(resolve))
    setRenewals((before) => before + 1)
    const isLoaded = await load()
    await begun
    return isLoaded && !(await Promise.all(outcomes.current)).includes(false)
  })
  const renewal = useMemo(() => ({ turn: `${around.turn} ${renewals}`, hear }), [around.turn, renewals, hear])
  return [renewal, renew] as const
}
