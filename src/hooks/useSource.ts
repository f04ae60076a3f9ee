import { useMemo } from 'react'
import type { Endpoint } from '@/services/endpoints/types'
import type { PerWorkspace } from '@/workspace/types'
import { useWorkspace } from '@/workspace/useWorkspace'
import { useLoad } from './useLoad'
import { useUpdateEffect } from './useUpdateEffect'

/** Where a workspace finds something: whom it asks, with which parameters, and what the answer means. */
export interface Source<Subject, Shown> {
  endpoint: Endpoint
  ask: (subject: Subject) => object | null
  read: (data: unknown) => Shown
}

export const source = <Data, Subject, Shown>(
  endpoint: Endpoint<Data>,
  ask: (subject: Subject) => object | null,
  read: (data: Data) => Shown,
): Source<Subject, Shown> => ({ endpoint, ask, read: (data) => read(data as Data) })

interface Options {
  /** Whenever it changes, the source is asked again. */
  refreshFlag?: unknown
  onFailure?: (reason: string) => void
}

/** Loads a record that each workspace has from a source of its own. The request and the function are for a `LoadFrame`. */
export function useSource<Subject, Shown>(
  sources: PerWorkspace<Source<Subject, Shown>>,
  subject: Subject,
  { refreshFlag, onFailure }: Options = {},
) {
  const { endpoint, ask, read } = sources[useWorkspace().id]
  const [request, load] = useLoad(endpoint, ask(subject), onFailure)
  useUpdateEffect(() => {
    void load()
  }, [refreshFlag])
  const answer = request.data
  const shown = useMemo(() => (answer?.data ? read(answer.data) : undefined), [answer, read])
  return [shown, request, load] as const
}
