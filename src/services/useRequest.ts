import { useCallback, useEffect, useMemo, useRef, useState } from 'react'
import { stores } from '@/store/stores'
import { CANCELED, reasonOf } from '@/utils/failures'
import type { Workspace } from '@/workspace/types'
import { useWorkspace } from '@/workspace/useWorkspace'
import { clients } from './clients'
import type { Answer, Endpoint } from './endpoints/types'
import type { ApiResponse, CallConfig } from './request/Request'

export interface RequestState<Data> {
  /** The answer to the latest run that succeeded; it stays while the next run is under way. */
  data?: ApiResponse<Data>
  loading: boolean
  /** Why the latest run failed, as a text for the user. */
  error?: string
}

/** Rejects with a text for the user, or with "canceled". */
export type Run<Data> = (params?: object, config?: Omit<CallConfig, 'signal'>) => Promise<ApiResponse<Data>>

export interface RequestOptions {
  /** When false, a new run cancels the one before it. */
  parallel?: boolean
}

/** The same record while nothing changes, so that effects on it rest. */
function update<State extends object>(state: State, change: Partial<State>): State {
  const next = { ...state, ...change }
  return Object.keys(next).some((key) => !Object.is(next[key as keyof State], state[key as keyof State])) ? next : state
}

const userIdIn = (workspace: Workspace) => stores[workspace].getState().user.id

/** Calls one endpoint: `const [{ data, loading }, run, handle] = useRequest(api.home.detail)`. */
export function useRequest<E extends Endpoint | undefined>(endpoint: E, { parallel = true }: RequestOptions = {}) {
  type Data = Answer<E>
  const workspace = useWorkspace().id
  const client = clients[workspace]
  const [state, setState] = useState<RequestState<Data>>({ loading: false })
  const inFlight = useRef(new Set<AbortController>())
  const newest = useRef<AbortController>(undefined)

  const handle = useMemo(
    () => ({
      abort() {
        for (const controller of inFlight.current) controller.abort()
      },
    }),
    [],
  )

  // Who has gone back stays the sender of what his screen was sending, and nobody else.
  const leaver = useRef<{ id: unknown }>(undefined)
  useEffect(() => {
    leaver.current = undefined
    return () => {
      leaver.current = { id: userIdIn(workspace) }
    }
  }, [workspace])

  const run: Run<Data> = useCallback(
    async (params, config) => {
      const isOver = () => leaver.current !== undefined && leaver.current.id !== userIdIn(workspace)
      if (isOver()) throw CANCELED
      if (!parallel) handle.abort()
      const controller = new AbortController()
      const settle = (outcome: Partial<RequestState<Data>>) => {
        inFlight.current.delete(controller)
        const change = newest.current === controller ? outcome : {}
        setState((known) => update(known, { ...change, loading: inFlight.current.size > 0 }))
      }
      newest.current = controller
      inFlight.current.add(controller)
      setState((known) => update(known, { loading: true }))
      try {
        const answer = await client.send(endpoint, params, { ...config, signal: controller.signal })
        if (controller.signal.aborted || isOver()) throw CANCELED
        settle({ data: answer, error: undefined })
        return answer
      } catch (error) {
        settle(error === CANCELED ? {} : { error: reasonOf(error) })
        throw isOver() ? CANCELED : error
      }
    },
    [workspace, client, endpoint, parallel, handle],
  )

  return [state, run, handle] as const
}
