import { use, useMemo, useRef, useState } from 'react'
import { useEvent } from './useEvent'
import { RefreshContext } from './useLoad'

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
  const outcomes = useRef<Promise<boolean>[]>(undefined)
  const hear = useEvent((outcome: Promise<boolean>) => {
    outcomes.current?.push(outcome)
    around.hear(outcome)
  })
  const renew = useEvent(async (load: () => Promise<boolean>) => {
    const own: Promise<boolean>[] = []
    outcomes.current = own
    setRenewals(renewals + 1)
    const isLoaded = await load()
    // By now all that lies below is under way, too.
    outcomes.current = undefined
    return isLoaded && !(await Promise.all(own)).includes(false)
  })
  const renewal = useMemo(() => ({ turn: `${around.turn} ${renewals}`, hear }), [around.turn, renewals, hear])
  return [renewal, renew] as const
}
