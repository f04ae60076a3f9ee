import { useEffect } from 'react'
import { useLoad } from '@/hooks/useLoad'
import type { Endpoint } from '@/services/endpoints/types'
import { type AppEvent, events } from '@/utils/events'

/** Asks an endpoint at once, and again whenever the home announces its refresh. */
export function useEventRequest<E extends Endpoint>(endpoint: E, refreshEvent: AppEvent) {
  const [request, load] = useLoad(endpoint)
  useEffect(() => events.on(refreshEvent, load), [refreshEvent, load])
  return [request, load] as const
}
