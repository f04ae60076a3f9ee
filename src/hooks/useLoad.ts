import { createContext, use, useCallback, useEffect, useRef, useState } from 'react'
import { SHORT, useToast } from '@/components/dialog/useToast'
import type { Endpoint } from '@/services/endpoints/types'
import { useRequest } from '@/services/useRequest'
import { CANCELED, reasonOf } from '@/utils/failures'
import { useEvent } from './useEvent'
import { useIsInFront } from './useInFront'
import { useRetry } from './useRetry'
import { useUpdateEffect } from './useUpdateEffect'

export interface Renewal {
  /** All that is loaded below is loaded once more with each new value. */
  turn: unknown
  /** Hears of each of these loads whether it goes well. */
  hear: (outcome: Promise<boolean>) => void
}

export const RefreshContext = createContext<Renewal>({ turn: 0, hear() {} })

/** Nobody has asked yet. */
const NOTHING = { data: undefined, loading: false, error: undefined }
const UNASKED = Promise.resolve(false)

/** Whoever has left misses nothing. */
const LEFT = Promise.resolve(true)

const report = (reason: string) => console.log('Not loaded:', reason)
const asGiven = (params: object) => params

/**
 * Asks an endpoint as soon as the component shows, and again for other parameters; what it answers always belongs to
 * the present ones. With `null` for parameters it waits, such as for an id that is not known yet. The function beside
 * the request asks once more, to refresh or after a failure, and answers whether that went well. `onFailure` tells the
 * user, as long as the screen is in front. What changes with each call, such as the time until which figures are wanted,
 * is added by `complete`.
 */
export function useLoad<E extends Endpoint | undefined>(
  endpoint: E,
  params: object | null = {},
  onFailure: (reason: string) => void = report,
  complete: (params: object) => object = asGiven,
) {
  const [request, run, handle] = useRequest(endpoint, { parallel: false })
  const query = JSON.stringify(params)
  const [answered, setAnswered] = useState<string>()
  const isInFront = useIsInFront()
  const fail = useEvent((reason: string) => (isInFront() ? onFailure(reason) : report(reason)))
  const write = useEvent(complete)

  const latest = useRef(UNASKED)

  const loadQuietly = useCallback(
    (tell = report) => {
      const ask = async () => {
        const known = JSON.parse(query)
        if (!known) return false
        try {
          await run(write(known))
          setAnswered(query)
          return true
        } catch (error) {
          if (error === CANCELED) return latest.current !== own && latest.current
          tell(reasonOf(error))
          return false
        }
      }
      const own: Promise<boolean> = ask()
      latest.current = own
      return own
    },
    [run, query, write],
  )
  const load = useCallback(() => loadQuietly(fail), [loadQuietly, fail])
  useEffect(() => {
    void load()
    return () => {
      latest.current = LEFT
      handle.abort()
    }
  }, [load, handle])

  const shown = answered === query ? request : { ...request, data: undefined }

  const toast = useToast()
  const { turn, hear } = use(RefreshContext)
  useUpdateEffect(() => {
    if (params === null) return
    const before = latest.current
    // It may be wrong by now, so that its user hears of a failure in any case.
    const stands = shown.data !== undefined
    const tell = (reason: string) =>
      stands && onFailure === report && isInFront() ? toast(reason, SHORT) : fail(reason)
    queueMicrotask(() => {
      // A screen that loads anew at each return has asked by then.
      const outcome = latest.current === before ? loadQuietly(tell) : latest.current
      if (stands) hear(outcome)
    })
  }, [turn])
  useRetry(params !== null && !request.loading && request.error !== undefined, load, loadQuietly)

  return [params ? shown : NOTHING, load] as const
}
