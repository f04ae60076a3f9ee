import { useCallback, useEffect } from 'react'
import type { Endpoint } from '@/services/endpoints/types'
import { useRequest } from '@/services/useRequest'
import { type AppEvent, events } from '@/utils/events'

/** Asks an endpoint at once, and again whenever the home announces its refresh. */
export function useEventRequest<E extends Endpoint>(endpoint: E, refreshEvent: AppEvent) {
  const [request, load] = useRequest(endpoint)
  const start = useCallback(() => {
    load().catch((error) => console.log(`${refreshEvent}:`, error))
  }, [load, refreshEvent])
  useEffect(start, [start])
  useEffect(() => events.on(refreshEvent, start), [refreshEvent, start])
  return [request, start] as const
}
