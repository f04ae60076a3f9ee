import { useCallback, useEffect, useState } from 'react'
import type { Endpoint } from '@/services/endpoints/types'
import { useRequest } from '@/services/useRequest'
import { CANCELED } from '@/utils/failures'
import { useEvent } from './useEvent'

const report = (reason: string) => console.log('Not loaded:', reason)

/**
 * Asks an endpoint as soon as the component shows, and again for other parameters; what it answers always belongs to
 * the present ones. The function beside the request asks once more: to refresh, or after a failure.
 */
export function useLoad<E extends Endpoint | undefined>(
  endpoint: E,
  params: object = {},
  onFailure: (reason: string) => void = report,
) {
  const [request, run] = useRequest(endpoint, { parallel: false })
  const query = JSON.stringify(params)
  const [answered, setAnswered] = useState<string>()
  const fail = useEvent(onFailure)

  const load = useCallback(async () => {
    try {
      await run(JSON.parse(query))
      setAnswered(query)
    } catch (error) {
      if (error !== CANCELED) fail(String(error))
    }
  }, [run, query, fail])
  useEffect(() => {
    void load()
  }, [load])

  return [answered === query ? request : { ...request, data: undefined }, load] as const
}
