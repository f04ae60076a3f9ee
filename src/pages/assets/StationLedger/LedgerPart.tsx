/*
 * Chooses between the load state and the content of a tab. Data takes precedence over loading and
 * error, and a child that throws while rendering is replaced by the failed state with the same
 * retry.
 */
import type { ReactNode } from 'react'
import { Boundary } from '@/components/page/Boundary'
import { LoadState } from '@/components/page/LoadState'
import type { RequestState } from '@/services/useRequest'

interface Props<Data> {
  request: RequestState<Data>
  onRetry: () => void
  children: (data: Partial<Data>) => ReactNode
}

/** The content of a tab, as soon as what it shows has come. */
export function LedgerPart<Data>({ request: { data, loading, error }, onRetry, children }: Props<Data>) {
  // The children below can rely on an object, but not on its fields: an answer without a body
  // reaches them as {}.
  if (!data) return <LoadState request={{ loading, error }} onRetry={onRetry} />
  return (
    <Boundary subject={data} renderFailure={() => <LoadState failed onRetry={onRetry} />}>
      {children(data.data ?? {})}
    </Boundary>
  )
}
