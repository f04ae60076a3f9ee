import { useMemo } from 'react'
import type { Endpoint } from '@/services/endpoints/types'
import type { PerWorkspace } from '@/workspace/types'
import { useWorkspace } from '@/workspace/useWorkspace'
import { useLoad } from './useLoad'

/** Where a workspace finds something: whom it asks, with which parameters, and what the answer means. */
export interface Source<Subject extends object, Shown> {
  endpoint: Endpoint
  ask: (subject: Subject) => object
  read: (data: unknown) => Shown
}

export const source = <Data, Subject extends object, Shown>(
  endpoint: Endpoint<Data>,
  ask: (subject: Subject) => object,
  read: (data: Data) => Shown,
): Source<Subject, Shown> => ({ endpoint, ask, read: (data) => read(data as Data) })

/**
 * Loads a record for which each workspace has a source of its own; with `null` for its subject it waits. The request and
 * the function behind the record are for a `LoadFrame`.
 */
export function useSource<Subject extends object, Shown>(
  sources: PerWorkspace<Source<Subject, Shown>>,
  subject: Subject | null,
  onFailure?: (reason: string) => void,
) {
  const { endpoint, ask, read } = sources[useWorkspace().id]
  const [request, load] = useLoad(endpoint, subject, onFailure, (known) => ask(known as Subject))
  const answer = request.data
  const shown = useMemo(() => (answer?.data ? read(answer.data) : undefined), [answer, read])
  return [shown, request, load] as const
}
